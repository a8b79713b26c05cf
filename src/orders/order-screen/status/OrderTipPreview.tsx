import { View } from 'react-native';
import { getOrderTipValue } from '../../../checkout/orderAmounts';
import { BUTTON_VARIANTS } from '../../../components/buttons/buttonLook';
import { PillButton } from '../../../components/buttons/PillButton';
import { Touchable } from '../../../components/buttons/Touchable';
import { Icon } from '../../../components/icons/Icon';
import { ICONS } from '../../../components/icons/ICONS';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { NavigationService } from '../../../navigation/NavigationService';
import { currencyFormat } from '../../../text/currencyFormat';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import type { OrderRecord } from '../../OrderRecord';
import { FEEDBACK } from '../../parts/receiptTestIds';

/** The shopper's tip, which leads to its screen while it can be changed. */
export function OrderTipPreview({ order }: { order: OrderRecord }) {
  const tip = getOrderTipValue(order) || 0;
  const openTip = () => NavigationService.navigate('ShopperOrderTip', { orderId: order.id });
  const surface = {
    testID: format(FEEDBACK.FEEDBACK_ORDER_SHOPPER_TIP_SECTION, tip),
    'aria-label': tip
      ? `${TEXT.TIP_PREVIEW_SHOPPER_TIP} ${currencyFormat(tip)}`
      : TEXT.TIP_PREVIEW_NO_TIP_A11Y,
    style: cls('absolute-fill'),
  };
  return (
    <View style={[cls('flx-row aic'), { minHeight: 56 }]}>
      {order.tippable ? (
        <Touchable {...surface} onPress={openTip} />
      ) : (
        <View {...surface} accessible role="group" />
      )}
      <View aria-hidden pointerEvents="none" style={cls('flx-i flx-row aic')}>
        <Text style={cls('flx-i f_b1 GREY_9')}>
          {tip ? TEXT.TIP_PREVIEW_SHOPPER_TIP : TEXT.TIP_PREVIEW_NO_TIP}
        </Text>
        {!!tip && <Text style={cls('f_c1 GREY_9')}>{currencyFormat(tip)}</Text>}
        {!!tip && order.tippable && (
          <Icon name={ICONS.CHEVRON_RIGHT} size={24} color="GREY_9" style={cls('ml2')} />
        )}
      </View>
      {!tip && order.tippable && (
        <PillButton
          text={TEXT.TIP_PREVIEW_ADD_TIP}
          type={BUTTON_VARIANTS.TERTIARY}
          onPress={openTip}
        />
      )}
    </View>
  );
}
