import { View } from 'react-native';
import { getOrderSubtotalValue } from '../../checkout/orderAmounts';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { ORDER_STATUS } from '../../config/constants';
import { currencyFormat } from '../../text/currencyFormat';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { OrderRecord } from '../OrderRecord';

/** Which order the tip is for: the screen may have opened by itself, days later. */
export const TippedOrder = ({ order }: { order: Partial<OrderRecord> }) => (
  <View style={cls('mt4')}>
    {order.status === ORDER_STATUS.DELIVERED && (
      <Text testID="deliveredOrderSubTotal" style={cls('f_b2 GREY_9 tc')}>
        {format(
          TEXT.SHOPPER_TIP_ORDER_SUB_TOTAL_LABEL,
          order.store?.name ?? order.storeName ?? '',
          currencyFormat(getOrderSubtotalValue(order)),
        )}
      </Text>
    )}
    {!!order.delivered_at && (
      <Text style={cls('f_b2 GREY_6 tc')}>
        {format(TEXT.SHOPPER_TIP_ORDER_DELIVERED_DATE_LABEL, longDate(order.delivered_at))}
      </Text>
    )}
  </View>
);

/** "March 4, 2024", in the device's zone. */
const longDate = (instant: string) =>
  new Date(instant).toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' });
