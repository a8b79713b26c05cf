import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '../../analytics/Analytics';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { RowDivider } from '../../components/layout/RowDivider';
import { SectionHeader } from '../../components/lists/SectionHeader';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageSectionList } from '../../components/page/PageSectionList';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { ORDER_LINE_TYPES } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { PaymentSummary } from '../../payments/PaymentSummary';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { OrderLineRecord, OrderRecord } from '../OrderRecord';
import { fetchOrderPaymentMethod } from '../ordersActions';
import { getOrderById } from '../ordersSelectors';
import { ReceiptRow } from '../parts/ReceiptRow';
import { RECEIPT } from '../parts/receiptTestIds';
import { useIsOfCurrentStore } from '../parts/useIsOfCurrentStore';
import { mapOrderLinesForSectionList } from '../record/mapOrderLinesForSectionList';

/** What was delivered and what it cost, only to be read. */
export function OrderSimpleReceipt() {
  useComponentTrace('OrderSimpleReceipt');
  const orderId = useRoute<RouteProp<Routes, 'OrderSimpleReceipt'>>().params?.orderId;
  const close = useRemoveRoute();
  const order = useSelector(getOrderById(orderId));
  const isOfCurrentStore = useIsOfCurrentStore(order);
  useCardOf(order);
  return (
    <Analytics order_id={orderId} source={PRODUCT_SOURCES.PAST_ORDER}>
      <Page testID={RECEIPT.RECEIPT_PAGE}>
        <DismissablePageHeaderWithSubtitle
          testID={RECEIPT.RECEIPT_PAGE_HEADER}
          title={TEXT.RECEIPT}
          onDismiss={close}
        />
        <PageSectionList
          sections={mapOrderLinesForSectionList({ order })}
          keyExtractor={({ id }) => String(id)}
          renderSectionHeader={({ section: { title, data } }) => (
            <SectionHeader testID="Section Header" text={data.length > 0 && title} style={TITLE} />
          )}
          renderItem={({ item, index, section }) => (
            <ReceiptRow
              order={order!}
              line={section.key === ORDER_LINE_TYPES.OUT_OF_STOCK ? asNotFound(item) : item}
              index={index}
              sectionKey={section.key}
              canAddToCart={isOfCurrentStore}
              isPlain
            />
          )}
          ItemSeparatorComponent={RowDivider}
          ListFooterComponent={
            <>
              <SectionHeader text={TEXT.RECEIPT_PAYMENT_SUMMARY} style={TITLE} />
              <PaymentSummary order={order} paymentMethod={order?.paymentMethod} />
              <Text style={cls('f_b2 GREY_6 tc mv3')}>{format(TEXT.RECEIPT_ORDER, orderId)}</Text>
            </>
          }
          stickySectionHeadersEnabled={false}
          initialNumToRender={12}
          maxToRenderPerBatch={5}
          updateCellsBatchingPeriod={60}
          windowSize={10}
        />
      </Page>
    </Analytics>
  );
}

const TITLE = cls('gutter-h mt3');

/** What came in its place stands under "Substituted", and was paid for once. */
const asNotFound = (line: OrderLineRecord) => ({ ...line, actual_product: undefined });

/** Asks once for the card that is missing: one that the server cannot find stays so. */
function useCardOf(order: OrderRecord | undefined) {
  const dispatch = useDispatch();
  const hasAsked = useRef(false);
  useEffect(() => {
    if (hasAsked.current || !order?.credit_card_id || order.paymentMethod) return;
    hasAsked.current = true;
    dispatch(fetchOrderPaymentMethod(order));
  }, [dispatch, order]);
}
