import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Analytics } from '../../analytics/Analytics';
import { ProductAnalytics } from '../../analytics/ProductAnalytics';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { HorizontalProductCard } from '../../catalog/HorizontalProductCard';
import { RowDivider } from '../../components/layout/RowDivider';
import { useRowFocus } from '../../components/lists/useRowFocus';
import { PageFlatList } from '../../components/page/PageFlatList';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { ORDER_STATUS } from '../../config/constants';
import { SpecialRequestBanner } from '../../my-items/SpecialRequestBanner';
import type { ProductRecord } from '../../products/ProductRecord';
import type { RootState } from '../../state/rootReducer';
import { TEXT } from '../../text/TEXT';
import type { OrderLineRecord, OrderRecord } from '../OrderRecord';
import { getOrderLinesArray } from '../ordersSelectors';
import { OrderReceiptProductCard } from '../parts/OrderReceiptProductCard';
import { getReceiptProduct } from '../parts/ReceiptProduct';
import { useIsOfCurrentStore } from '../parts/useIsOfCurrentStore';
import { useOpenProduct } from '../parts/useOpenProduct';
import { orderLineKey } from '../record/openOrderLines';
import { AddToOrderButton, EditingClosed } from './OrderItemsHeader';

export function OrderItems({ order, isUpdating }: { order: OrderRecord; isUpdating: boolean }) {
  const { editable, is_healthy_choice_customer } = order;
  const edited = useSelector((state: RootState) => getOrderLinesArray(state, order.id));
  const isDelivered = order.status === ORDER_STATUS.DELIVERED;
  const open = useOpenProduct(useIsOfCurrentStore(order));
  const lines = (editable ? edited : order.order_lines) ?? [];
  const keyOf = (line: OrderLineRecord) =>
    editable ? orderLineKey(line.requested_product) : `line:${line.id}`;
  const { rowProps } = useRowFocus(lines.map(keyOf));
  return (
    <Analytics source={PRODUCT_SOURCES.ORDER}>
      <PageFlatList
        data={lines}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <View {...rowProps(keyOf(item))}>
            {editable ? (
              <EditableRow line={item} isHealthyChoiceCustomer={is_healthy_choice_customer} />
            ) : (
              <ClosedRow line={item} isDelivered={isDelivered} onOpen={open} />
            )}
          </View>
        )}
        ItemSeparatorComponent={RowDivider}
        ListHeaderComponent={
          editable ? <AddToOrderButton order={order} isUpdating={isUpdating} /> : <EditingClosed />
        }
        ListFooterComponent={editable ? <SpecialRequestBanner /> : null}
        initialNumToRender={8}
        maxToRenderPerBatch={4}
        windowSize={3}
      />
    </Analytics>
  );
}

/** Edits know a line by what was asked for. */
const EditableRow = ({
  line,
  isHealthyChoiceCustomer,
}: {
  line: OrderLineRecord;
  isHealthyChoiceCustomer?: boolean;
}) => (
  <HorizontalProductCard
    product={line.requested_product}
    isHealthyChoiceCustomer={isHealthyChoiceCustomer}
  />
);

interface ClosedRowProps {
  line: OrderLineRecord;
  isDelivered: boolean;
  onOpen: (product: ProductRecord) => void;
}
function ClosedRow({ line, isDelivered, onOpen }: ClosedRowProps) {
  const product = getReceiptProduct(line);
  const isMissing = !line.actual_product && (isDelivered || !!line.not_found);
  return (
    <ProductAnalytics product={product}>
      <OrderReceiptProductCard
        product={product}
        isSettled={isDelivered || isMissing}
        outOfStock={isMissing}
        substituted={line.substituted}
        hideAddToCart
        handleOpenPDP={() => onOpen(product)}
      >
        {isMissing && (
          <Text aria-hidden style={[cls('gutter-h pb3 f_b2 GREY_6'), UNDER_PRICE]}>
            {TEXT.RECEIPT_OUT_OF_STOCK}
          </Text>
        )}
      </OrderReceiptProductCard>
    </ProductAnalytics>
  );
}
// The line's picture stands before it.
const UNDER_PRICE = { marginLeft: 68, marginTop: -8 };
