import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { RowDivider } from '../../components/layout/RowDivider';
import { useRowFocus } from '../../components/lists/useRowFocus';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { showYesNoAlert } from '../../components/overlays/alerts';
import { PageSectionList } from '../../components/page/PageSectionList';
import { ORDER_CONTEXT } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { getPhone } from '../../user/userSelectors';
import type { OrderRecord } from '../OrderRecord';
import { cancelOrder } from '../ordersActions';
import { getOrderProgress } from '../ordersSelectors';
import { ReceiptRow } from '../parts/ReceiptRow';
import { RECEIPT } from '../parts/receiptTestIds';
import { trackPastOrderProductViewed } from '../parts/trackPastOrderProductViewed';
import { useIsOfCurrentStore } from '../parts/useIsOfCurrentStore';
import {
  mapOrderLinesForSectionList,
  type ReceiptLine,
  type ReceiptSection,
} from '../record/mapOrderLinesForSectionList';
import { isOrderFinished } from '../record/orderStatuses';
import { OrderFooter } from './footer/OrderFooter';
import { OrderItemsPreview } from './OrderItemsPreview';
import { OrderSectionHeader } from './OrderSectionHeader';
import { OrderStatus } from './status/OrderStatus';

const List = WithImpressions(PageSectionList);

/** All of an order that is loaded: its status, its items or its receipt, and its details. */
export function OrderContent({ order, isCovered }: { order: OrderRecord; isCovered: boolean }) {
  const phoneNumber = useSelector(getPhone);
  const canAddToCart = useIsOfCurrentStore(order);
  const dispatch = useDispatch();
  const { isCancelling } = useSelector(getOrderProgress(order.id));
  const sections = mapOrderLinesForSectionList({ order }).filter(({ data }) => data.length);
  const rows = sections.flatMap((section) => section.data.map((line) => keyOf(section, line)));
  const { rowProps } = useRowFocus(rows, rows[0]);
  const askToCancel = () =>
    showYesNoAlert({
      title: TEXT.UPCOMING_ORDER_SUMMARY_CANCEL_MODAL,
      body: TEXT.UPCOMING_ORDER_SUMMARY_CANCEL_QUESTION,
      yesCallBack: () => dispatch(cancelOrder(order.id)),
    });
  return (
    <Analytics
      order_id={order.id}
      source={PRODUCT_SOURCES.PAST_ORDER}
      destination={ORDER_CONTEXT.CART}
    >
      <List<ReceiptLine, ReceiptSection>
        testID={RECEIPT.RECEIPT_PAGE_SCROLLVIEW}
        sections={sections}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section }) => <OrderSectionHeader text={section.title} />}
        renderItem={({ item, index, section }) => (
          <View {...rowProps(keyOf(section, item))}>
            <ReceiptRow
              order={order}
              line={item}
              sectionKey={section.key}
              index={index}
              canAddToCart={canAddToCart}
            />
          </View>
        )}
        ItemSeparatorComponent={RowDivider}
        ListHeaderComponent={
          <>
            <OrderStatus order={order} canAddToCart={canAddToCart} />
            {!isOrderFinished(order.status) && (
              <>
                <OrderSectionHeader text={TEXT.ITEMS_IN_ORDER} />
                <OrderItemsPreview
                  images={order.imageUrls}
                  onPress={() => NavigationService.push('OrderDetails', { orderId: order.id })}
                />
              </>
            )}
          </>
        }
        ListFooterComponent={
          <OrderFooter
            order={order}
            phoneNumber={phoneNumber}
            cancelOrder={askToCancel}
            isCancelling={!!isCancelling}
          />
        }
        preventAnalytics={isCovered}
        onItemImpression={(seen) =>
          trackPastOrderProductViewed(seen, { order_id: order.id, screen_name: 'order_receipt' })
        }
        stickySectionHeadersEnabled={false}
        initialNumToRender={8}
        maxToRenderPerBatch={5}
        updateCellsBatchingPeriod={60}
        windowSize={12}
      />
    </Analytics>
  );
}

/** A report takes its button away, and so sends the focus on as if the row had gone. */
const keyOf = ({ key }: ReceiptSection, { id, customer_order_line_feedback }: ReceiptLine) =>
  `${key} ${id} ${customer_order_line_feedback ? 'reported' : ''}`;
