import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PrimaryButton } from '../../../components/buttons/PrimaryButton';
import { VerticalDividerLine } from '../../../components/layout/VerticalDividerLine';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { ORDER_STATUS } from '../../../config/constants';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { getUseLargerDeliveryWindows } from '../../../user/featureTogglesSelectors';
import type { OrderRecord } from '../../OrderRecord';
import { addEntireOrderToCart } from '../../ordersActions';
import { getIsAddingOrderToCart } from '../../ordersSelectors';
import { RECEIPT } from '../../parts/receiptTestIds';
import { isOrderFinished } from '../../record/orderStatuses';
import { OrderTimeline } from '../timeline/OrderTimeline';
import { OrderRatingPreview } from './OrderRatingPreview';
import { OrderTipPreview } from './OrderTipPreview';
import { RescheduleWarning } from './RescheduleWarning';

interface OrderStatusProps {
  order: OrderRecord;
  /** The order is of the store that the customer shops at. */
  canAddToCart: boolean;
}

/** The head of an order: whose it is, how far it has come, and what is left to do once it is over. */
export function OrderStatus({ order, canAddToCart }: OrderStatusProps) {
  const dispatch = useDispatch();
  const isReordering = useSelector(getIsAddingOrderToCart(order.id));
  const hasLargerWindows = useSelector(getUseLargerDeliveryWindows);
  const isFinished = isOrderFinished(order.status);
  return (
    <View style={cls('gutter-h')}>
      <View style={cls('flx-row flx-wrap aic')}>
        <Text testID={RECEIPT.STATUS_TITLE} style={cls('f_b2 GREY_6')}>
          {`${order.store?.name ?? ''} `}
        </Text>
        <View style={cls('w1 h1 br1 ml1 mr2 bg-GREY_4')} />
        <Text testID={RECEIPT.STATUS_NUMBER} style={cls('f_b2 GREY_6')}>
          {format(TEXT.RECEIPT_SUBTITLE_ORDER_NUMBER, order.id)}
        </Text>
      </View>
      {!!order.rescheduled && !isFinished && !hasLargerWindows && (
        <RescheduleWarning order={order} />
      )}
      <OrderTimeline order={order} style={cls('mt3')} />
      {order.status === ORDER_STATUS.DELIVERED && (
        <>
          <OrderRatingPreview order={order} style={cls('mt2')} />
          <VerticalDividerLine />
          <OrderTipPreview order={order} />
        </>
      )}
      {isFinished && (
        <PrimaryButton
          text={TEXT.RECEIPT_REORDER_BUTTON}
          testID={RECEIPT.ADD_ALL_ITEMS_TO_CART}
          disabled={!canAddToCart}
          isInProgress={isReordering}
          onPress={() => dispatch(addEntireOrderToCart(order.id))}
          style={cls('mt3')}
        />
      )}
      {isFinished && !canAddToCart && (
        <Text style={cls('f_b2 GREY_6 tc mt2')}>{TEXT.RECEIPT_SWITCH_STORES_TO_ADD_ITEM}</Text>
      )}
    </View>
  );
}
