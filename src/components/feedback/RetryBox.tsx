import type { StyleProp, ViewStyle } from 'react-native';
import { TEXT } from '../../text/TEXT';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { MESSAGE_BOX_VARIANTS, MessageBox } from './MessageBox';

interface RetryBoxProps {
  /** Called without arguments, so a query's `refetch` can be given as it is. */
  onRetry: () => unknown;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Stands in place of what could not be loaded. A press anywhere on it asks again. */
export const RetryBox = ({ onRetry, ...props }: RetryBoxProps) => (
  <MessageBox
    {...props}
    type={MESSAGE_BOX_VARIANTS.ALERT}
    titleText={TEXT.CART_BULK_ADD_ERROR_TITLE}
    text={TEXT.ERROR_ALERT_BODY}
    onPress={() => void onRetry()}
  >
    <Text style={cls('mt2 f_bt1 TEAL_DARK underline')}>{TEXT.TRY_AGAIN}</Text>
  </MessageBox>
);
