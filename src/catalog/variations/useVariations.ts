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
    // Without dimensions there is nothing to choose: the product stands for itself.
    if (!parent?.variationDimensions.length) return { ...NO_VARIATIONS, imageAssets };
    const selection = withoutMissing(parent, wanted);
    const match = firstMatch(parent, selection);
    const unSelectedDimensions = missingKeys(parent, selection);
    const chosen = unSelectedDimensions.length ? undefined : match;
    // The picture that the tile has shown is that of the product that was opened, and of no other.
    const isAsOpened =
      String(match?.product_id) === String(id) || !Object.values(selection).some(Boolean);
    return {
      variantId: chosen && parseInt(String(chosen.product_id), 10),
      isSoldOut: chosen?.available === false,
      countableSize: chosen?.countableSize ?? '',
      variantName: match?.display_name,
      variantImage: match?.image_url,
      price: match?.price,
      salePrice: match?.sale_price,
      imageAssets: {
        ...imageAssets,
        thumbnail: isAsOpened ? imageAssets.thumbnail : undefined,
        images: [match?.image_url ?? ''],
      },
      unSelectedDimensions,
      dimensions: parent.variationDimensions,
      products: parent.variationProducts,
      createGettersSetters: (key) => ({
        selectOption: (name) => setWanted((before) => choose(parent, before, key, name)),
        getIsSelected: (name) => selection[key] === name,
        getIsAvailable: (name) => isAvailable(parent, selection, key, name),
      }),
    };
  }, [id, parent, imageAssets, wanted]);
}
