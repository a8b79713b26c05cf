import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { MESSAGE_BOX_VARIANTS, MessageBox } from '../../components/feedback/MessageBox';
import { RetryBox } from '../../components/feedback/RetryBox';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { getOrderProgress } from '../ordersSelectors';

/** Stands in place of an order whose load has failed. Of one that came without lines, only support knows more. */
export function OrderLoadFailure({
  orderId,
  onRetry,
}: {
  orderId: number | undefined;
  onRetry: () => void;
}) {
  const { load } = useSelector(getOrderProgress(orderId));
  if (load !== 'without lines') return <RetryBox onRetry={onRetry} style={cls('ma3')} />;
  return (
    <View style={cls('gutter')}>
      <MessageBox
        type={MESSAGE_BOX_VARIANTS.ALERT}
        titleText={TEXT.EMPTY_ORDER_LINES_ERROR_TITLE}
        text={TEXT.EMPTY_ORDER_LINES_ERROR_BODY}
      />
      <PrimaryButton
        text={TEXT.GET_HELP}
        type={BUTTON_VARIANTS.TERTIARY}
        onPress={() => NavigationService.push('OrderHelp')}
        style={cls('mt3')}
      />
    </View>
  );
}
