import { use } from 'react';
import { useDispatch } from 'react-redux';
import { useProductInContext } from '../cart/useProduct';
import { isVariationParent } from '../products/productKinds';
import type { ProductRecord } from '../products/ProductRecord';
import { useCardLine } from './cards/useCardLine';
import { showMissingVariationToast } from './catalogToasts';
import { VariationsContext } from './variations/VariationsContext';
import { withVariantData } from './variations/withVariantData';

/**
 * What adding and notes act on: the chosen variation, else the product itself, with the quantity and note of its
 * own line. While `isChoiceMissing`, a press does nothing but `askForChoice`.
 */
export function useChosenVariation(product: ProductRecord) {
  const { variantId, variantName, variantImage, dimensions, unSelectedDimensions } =
    use(VariationsContext);
  const dispatch = useDispatch();
  const variation = withVariantData(product, {
    id: variantId,
    name: variantName,
    image: variantImage ? { url: variantImage } : undefined,
  });
  const line = useProductInContext(variation);
  const isAnother = dimensions.length > 0 && variantId !== product.id;
  const { product: chosen } = useCardLine(
    isAnother ? { ...variation, ...stockOf(product, variantId ? line : undefined) } : variation,
  );
  return {
    chosen,
    isChoiceMissing: dimensions.length > 0 && variantId === undefined,
    askForChoice: () => {
      const [missing] = unSelectedDimensions;
      if (missing) dispatch(showMissingVariationToast(missing));
    },
  };
}

/**
 * Only its line tells the stock and the limit of a variation that was not opened. Until it has one, the limit is
 * taken to be the family's; but that one size is sold out says nothing about the others.
 */
function stockOf(opened: ProductRecord, line: ProductRecord | undefined) {
  const { outOfStock, low_stock, purchaseLimit } = line ?? opened;
  const isSiblings = !line && !isVariationParent(opened);
  return isSiblings
    ? { outOfStock: false, low_stock: false }
    : { outOfStock, low_stock, purchaseLimit };
}
