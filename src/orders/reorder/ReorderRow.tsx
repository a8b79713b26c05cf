import { ProductAnalytics } from '../../analytics/ProductAnalytics';
import { PAST_ORDER_PROPERTIES } from '../../analytics/vocabulary';
import { HorizontalProductCard } from '../../catalog/HorizontalProductCard';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { ProductRecord } from '../../products/ProductRecord';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { RECEIPT } from '../parts/receiptTestIds';
import type { ReceiptLine } from '../record/mapOrderLinesForSectionList';

/** A line of the order as a row of the cart. */
export function ReorderRow({ line, index }: { line: ReceiptLine; index: number }) {
  const product = shownProduct(line);
  const [property, testID] = kindOf(line);
  return (
    <ProductAnalytics product={product} past_order_property={property}>
      <HorizontalProductCard
        testID={format(testID, index, product.id ?? '')}
        product={product}
        shouldShowNotes={false}
        disabled={line.disableAdd}
        CardButtonComponent={
          line.disableAdd ? (
            <Text style={cls('f_c3 TEAL')}>{TEXT.ITEM_UNAVAILABLE}</Text>
          ) : undefined
        }
      />
    </ProductAnalytics>
  );
}

/** What was bought, else what was asked for; as the store sells it now, where it does. */
function shownProduct(line: ReceiptLine): ProductRecord {
  const product = line.actual_product
    ? (line.zarvo_actual_product ?? line.actual_product)
    : (line.zarvo_requested_product ?? line.requested_product);
  // The cart knows a special request by its text.
  return product.isCustomProduct
    ? { ...product, id: undefined, key: product.name, note: '' }
    : product;
}

function kindOf({ substituted, not_found }: ReceiptLine): [property: string, testID: string] {
  if (substituted)
    return [PAST_ORDER_PROPERTIES.SUBSTITUTED_DELIVERED, RECEIPT.PRODUCT_CARD_SUBBED];
  if (not_found) return [PAST_ORDER_PROPERTIES.OUT_OF_STOCK, RECEIPT.PRODUCT_CARD_MISSING];
  return [PAST_ORDER_PROPERTIES.DELIVERED, RECEIPT.PRODUCT_CARD_DELIVERED];
}
