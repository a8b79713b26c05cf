import { ProductAnalytics } from '../../analytics/ProductAnalytics';
import { PAST_ORDER_PROPERTIES } from '../../analytics/vocabulary';
import { ORDER_LINE_TYPES, ORDER_STATUS } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import { format } from '../../text/format';
import type { OrderRecord } from '../OrderRecord';
import { SubstitutionNote } from '../receipt-line/SubstitutionNote';
import type { ReceiptLine, ReceiptSection } from '../record/mapOrderLinesForSectionList';
import { OrderReceiptProductCard } from './OrderReceiptProductCard';
import { getReceiptProduct } from './ReceiptProduct';
import { RECEIPT } from './receiptTestIds';
import { useOpenProduct } from './useOpenProduct';

interface ReceiptRowProps {
  order: OrderRecord;
  line: ReceiptLine;
  sectionKey: ReceiptSection['key'];
  /** Within its section. */
  index: number;
  /** The order is of the store that the customer shops at: only then do its products open. */
  canAddToCart: boolean;
  /** Without "Add to cart" and "Report issue". */
  isPlain?: boolean;
}

/** A line of a finished order: what came for it, or what was asked for where nothing came. */
export function ReceiptRow({
  order,
  line,
  sectionKey,
  index,
  canAddToCart,
  isPlain,
}: ReceiptRowProps) {
  const open = useOpenProduct(canAddToCart);
  const requested = line.requested_product;
  const isDelivered = order.status === ORDER_STATUS.DELIVERED;
  // What a shopper had picked before the order was called off never came.
  const delivered = isDelivered ? line.actual_product : undefined;
  const product = getReceiptProduct(
    isDelivered ? line : { ...line, actual_product: undefined, actual_total: null },
  );
  const outOfStock = !line.actual_product;
  const isSubstitute = sectionKey === ORDER_LINE_TYPES.SUBSTITUTED;
  const { testID, outcome } = kindOf(isSubstitute, outOfStock);
  return (
    <ProductAnalytics product={product} past_order_property={outcome}>
      <OrderReceiptProductCard
        testID={format(testID, index, requested.id ?? '')}
        product={product}
        isSettled={isDelivered}
        substituted={line.substituted}
        outOfStock={outOfStock}
        canAddToCart={canAddToCart}
        hideAddToCart={isPlain}
        feedbackMode={!isPlain && !!order.report_problem_able && !!delivered}
        onProductFeedback={() =>
          NavigationService.push('ProductFeedbackActionSheet', { product, order })
        }
        handleOpenPDP={() => open(delivered ?? requested)}
      />
      {isSubstitute && (
        <ProductAnalytics
          product={requested}
          past_order_property={PAST_ORDER_PROPERTIES.SUBSTITUTED_REQUESTED}
        >
          <SubstitutionNote
            requested={requested}
            isSmall={isPlain}
            disabled={!!delivered?.isCustomProduct}
            onPress={() => open(requested)}
          />
        </ProductAnalytics>
      )}
    </ProductAnalytics>
  );
}

function kindOf(isSubstitute: boolean, outOfStock: boolean) {
  const plain = outOfStock ? RECEIPT.PRODUCT_CARD_MISSING : RECEIPT.PRODUCT_CARD_DELIVERED;
  const came = isSubstitute
    ? PAST_ORDER_PROPERTIES.SUBSTITUTED_DELIVERED
    : PAST_ORDER_PROPERTIES.DELIVERED;
  return {
    testID: isSubstitute ? RECEIPT.PRODUCT_CARD_SUBBED : plain,
    outcome: outOfStock ? PAST_ORDER_PROPERTIES.OUT_OF_STOCK : came,
  };
}
