import { use } from 'react';
import { useDispatch } from 'react-redux';
import { showMissingVariationToast } from '../catalogToasts';
import type { ProductRecord } from '../ProductRecord';
import { useCardLine } from '../cards/useCardLine';
import { withVariantData } from './withVariantData';
import { VariationsContext } from './VariationsContext';

/**
 * What adding and notes act on: the chosen variation, else the product itself, with the quantity and note of its
 * own line. While `isChoiceMissing`, a press does nothing but `askForChoice`.
 */
export function useChosenVariation(product: ProductRecord) {
  const { variantId, variantName, variantImage, dimensions, unSelectedDimensions } =
    use(VariationsContext);
  const dispatch = useDispatch();
  const { product: chosen } = useCardLine(
    withVariantData(product, {
      id: variantId,
      name: variantName,
      image: variantImage ? { url: variantImage } : undefined,
    }),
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
