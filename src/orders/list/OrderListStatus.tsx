import { View } from 'react-native';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import type { OrderRecord } from '../OrderRecord';
import { ORDER_LIST_ITEM } from '../parts/receiptTestIds';
import { getOrderLabel } from '../record/getOrderLabel';
import { isOrderFinished } from '../record/orderStatuses';

/** When an order comes, or when it ended. */
export const OrderListStatus = ({ order }: { order: OrderRecord }) => (
  <View testID={ORDER_LIST_ITEM.DATE_STATUS_TEXT_ID}>
    {!isOrderFinished(order.status) && (
      <View style={cls('flx-row aic mb1')}>
        <Text style={cls('mr2 f_c3 TEAL')}>
          {order.shop_only
            ? TEXT.ORDER_CONSTANTS_PICKUP_ORDER
            : TEXT.ORDER_CONSTANTS_UPCOMING_ORDER}
        </Text>
        <Icon name={ICONS.CALENDAR_DAY} size={16} color="TEAL" />
      </View>
    )}
    <Text style={cls(isTablet ? 'f_c1 GREY_9' : 'f_c2 GREY_9')}>
      {keepHoursTogether(getOrderLabel(order))}
    </Text>
  </View>
);

const WORD_JOINER = '\u2060';
/** A line would otherwise end in the middle of "9-10am". */
const keepHoursTogether = (label: string) => label.replaceAll('-', `-${WORD_JOINER}`);
