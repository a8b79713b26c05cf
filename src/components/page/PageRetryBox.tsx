import { View } from 'react-native';
import { RetryBox } from '../feedback/RetryBox';
import { cls } from '../theme/classes';
import { COLUMN_WIDTH } from './PageContext';

/** Stands in place of all the content of a wide page, and is no wider than a column. */
export const PageRetryBox = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={[cls('asc wp100 gutter'), { maxWidth: COLUMN_WIDTH }]}>
    <RetryBox onRetry={onRetry} />
  </View>
);
