import { View } from 'react-native';
import { RetryBox } from '../feedback/RetryBox';
import { cls } from '../theme/classes';
import { COLUMN } from './PageContext';

/** Stands in place of all the content of a wide page, and is no wider than a column. */
export const PageRetryBox = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={[COLUMN, cls('gutter')]}>
    <RetryBox onRetry={onRetry} />
  </View>
);
