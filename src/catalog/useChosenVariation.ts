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
  const variations = use(VariationsContext);
  const { variantId, variantName, variantImage = '', unSelectedDimensions } = variations;
  const hasVariations = variations.dimensions.length > 0;
  const dispatch = useDispatch();
  const variation = withVariantData(product, {
    id: variantId,
    name: variantName,
    image: hasVariations ? { url: variantImage } : undefined,
    size: variations.countableSize,
    price: variations.price,
    salePrice: variations.salePrice,
  });
  const line = useProductInContext(variation);
  const isAnother = hasVariations && variantId !== product.id;
  const stock = (variantId && line) || stockWithoutLine(product, variations.isSoldOut);
  const { outOfStock, low_stock, purchaseLimit } = stock;
  const { product: chosen } = useCardLine(
    isAnother ? { ...variation, outOfStock, low_stock, purchaseLimit } : variation,
  );
  return {
    chosen,
    isChoiceMissing: hasVariations && variantId === undefined,
    askForChoice: () => {
      const [missing] = unSelectedDimensions;
      if (missing) dispatch(showMissingVariationToast(missing));
    },
  };
}

/**
 * Only its line tells the limit of a variation that was not opened: until it has one, that is taken to be the
 * family's. That one size is sold out, low or limited says nothing about the others.
 */
function stockWithoutLine(opened: ProductRecord, isSoldOut: boolean): Partial<ProductRecord> {
  const family: Partial<ProductRecord> = isVariationParent(opened) ? opened : {};
  const { outOfStock, low_stock, purchaseLimit } = family;
  return { outOfStock: isSoldOut || outOfStock, low_stock, purchaseLimit };
}
