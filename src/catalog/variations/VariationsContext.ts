import { createContext } from 'react';
import type {
  ProductImageAssets,
  VariationDimension,
  VariationProduct,
} from '../../products/ProductRecord';
import type { DimensionKey } from './selection';

/** Of one dimension; each takes the name of an option. */
export interface GettersSetters {
  /** Without a name it empties the dimension. */
  selectOption: (name?: string) => void;
  getIsSelected: (name: string) => boolean;
  getIsAvailable: (name: string) => boolean;
}

export interface Variations {
  /** Only once every dimension has a value. */
  variantId?: number;
  /** The chosen variation, in this store. */
  isSoldOut: boolean;
  /** Empty until then. */
  countableSize: string;
  /** This and the next three are those of the first variation that agrees with the choice so far. */
  variantName?: string;
  variantImage?: string;
  price?: number;
  salePrice?: number;
  /** What to show: for a product with variations one picture, whose address is empty when there is none. */
  imageAssets: ProductImageAssets;
  unSelectedDimensions: DimensionKey[];
  dimensions: VariationDimension[];
  products: VariationProduct[];
  createGettersSetters: (key: DimensionKey) => GettersSetters;
}

export const NO_VARIATIONS: Variations = {
  isSoldOut: false,
  countableSize: '',
  imageAssets: { isPlaceholder: false, images: [] },
  unSelectedDimensions: [],
  dimensions: [],
  products: [],
  createGettersSetters: () => ({
    selectOption: () => {},
    getIsSelected: () => false,
    getIsAvailable: () => false,
  }),
};

/** Carries what `useVariations` gives to the pickers, the name and whatever adds the product. */
export const VariationsContext = createContext(NO_VARIATIONS);
VariationsContext.displayName = 'VariationsContext';
