import { useMemo, useState } from 'react';
import type { ProductRecord } from '../../products/ProductRecord';
import {
  choose,
  firstMatch,
  initialSelection,
  isAvailable,
  missingKeys,
  type Range,
  withoutMissing,
} from './selection';
import { NO_VARIATIONS, type Variations } from './VariationsContext';

const NO_RANGE: Range = { variationDimensions: [], variationProducts: [] };

/** The customer's choice among a product's variations. The same record until the choice or the variations change. */
export function useVariations(product: ProductRecord | undefined): Variations {
  const { id, parent, imageAssets = NO_VARIATIONS.imageAssets } = product ?? {};
  const [wanted, setWanted] = useState(() => initialSelection(parent ?? NO_RANGE, id));

  return useMemo(() => {
    if (!parent) return { ...NO_VARIATIONS, imageAssets };
    const selection = withoutMissing(parent, wanted);
    const match = firstMatch(parent, selection);
    const unSelectedDimensions = missingKeys(parent, selection);
    // Without dimensions there is nothing to choose: the product stands for itself.
    const isComplete = parent.variationDimensions.length > 0 && !unSelectedDimensions.length;
    const chosen = isComplete ? match : undefined;
    return {
      variantId: chosen && parseInt(String(chosen.product_id), 10),
      countableSize: chosen?.countableSize ?? '',
      variantName: match?.display_name,
      variantImage: match?.image_url,
      price: match?.price,
      salePrice: match?.sale_price,
      imageAssets: { ...imageAssets, images: [match?.image_url ?? ''] },
      unSelectedDimensions,
      dimensions: parent.variationDimensions,
      products: parent.variationProducts,
      createGettersSetters: (key) => ({
        selectOption: (name) => setWanted((before) => choose(parent, before, key, name)),
        getIsSelected: (name) => selection[key] === name,
        getIsAvailable: (name) => isAvailable(parent, selection, key, name),
      }),
    };
  }, [parent, imageAssets, wanted]);
}
