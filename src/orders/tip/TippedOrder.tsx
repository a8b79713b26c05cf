import { View } from 'react-native';
import { getOrderSubtotalValue } from '../../checkout/orderAmounts';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { ORDER_STATUS } from '../../config/constants';
import { formatLongDate } from '../../text/calendarDay';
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
          order.store?.name ?? order.store_name ?? '',
          currencyFormat(getOrderSubtotalValue(order)),
        )}
      </Text>
    )}
    {!!order.delivered_at && (
      <Text style={cls('f_b2 GREY_6 tc')}>
        {format(
          TEXT.SHOPPER_TIP_ORDER_DELIVERED_DATE_LABEL,
          formatLongDate(new Date(order.delivered_at)),
        )}
      </Text>
    )}
  </View>
);
