import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import type { ProductRecord } from '../../../products/ProductRecord';
import { shortUnitLabel } from './shortUnitLabel';

/** "3 bananas" in the open pill. Where that is too narrow, the unit goes under the number. */
export const OpenQuantity = ({ product }: { product: ProductRecord }) => (
  <Text
    numberOfLines={2}
    style={[cls('tc f_c2 GREY_9'), TIGHT, product.unitLabel ? STEADY : cls('mh1')]}
  >
    {product.normalizedQuantity}
    {product.quantity > 0 && <Unit product={product} color="GREY_6" />}
  </Text>
);
const TIGHT = { flexShrink: 1, minWidth: 28, lineHeight: 15 };
/** The minus must stay under the finger from "2 lbs" to "1.5 lbs" to "1 lb". */
const STEADY = { width: 76 };

/** How much is in the cart, on the closed button. */
export const ClosedQuantity = ({ product }: { product: ProductRecord }) => (
  <Text numberOfLines={1} style={cls('mh2 f_c2 WHITE')}>
    {product.normalizedQuantity}
    <Unit product={product} color="WHITE" />
  </Text>
);

function Unit({ product, color }: { product: ProductRecord; color: 'GREY_6' | 'WHITE' }) {
  const unit = shortUnitLabel(product);
  return unit ? <Text style={[cls('f_l'), cls(color), { lineHeight: 15 }]}> {unit}</Text> : null;
}
