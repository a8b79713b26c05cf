import type { PromotionRecord } from './PromotionRecord';

/** The one shape in which the app holds a product. Names with an underscore are the server's own. */
export interface ProductRecord {
  /** A special request has none. */
  id?: number;
  name: string;
  /** The id, or the name of what has none. */
  key: number | string;
  /** Dollars; for what is sold by weight, of a pound. */
  price: number;
  /** Of one piece, where pieces of a known weight are sold. */
  unitPrice: number;
  note: string;
  onSale: boolean;
  salePrice: number;
  unitSalePrice: number;
  /** Buy one, get one. */
  bogo: boolean;
  for_you: boolean;
  bought: boolean;
  featured: boolean;
  /** Simple HTML. */
  description: string;
  bulletPoints: string[];
  size: string;
  /** Pieces, or pounds for what is sold by weight. */
  quantity: number;
  /** What the customer reads: pieces also where pounds are sold by the piece. */
  normalizedQuantity: number;
  image: ProductImageRecord;
  /** Of the quantity; empty for what is sold by the piece. */
  unitLabel: string;
  categories: { id: number; name: string; terms_required?: boolean }[];
  /** "normal", "by weight" or "custom". */
  type: string;
  isCustomProduct: boolean;
  /** Pounds. */
  unitWeight: number;
  unitOfMeasure?: string;
  /** ['banana', 'bananas'] */
  descriptionLabels: string[];
  hasCustomLabel: boolean;
  imageAssets: ProductImageAssets;
  brandName: string;
  ingredients?: string;
  /** More than one entry: a variety pack. */
  nutrition: NutritionEntry[];
  allergen_info?: string;
  choking_hazard?: string;
  /** Addresses that want to be asked when a sponsored product is seen or taken. */
  beacons: { onViewBeacon?: string; onClickBeacon?: string };
  /** Of the `featuredPromotions` under this brand, the one that began first. */
  promotion?: ProductPromotion;
  featuredPromotions: ProductPromotion[];
  coupon_id?: string;
  outOfStock?: boolean;
  purchaseLimit?: number;
  isNormalized: true;
  /** Alcohol and the like. */
  termsRequired: boolean;
  low_stock?: boolean;
  is_healthy_choice?: boolean;
  /** Only a variation has one. */
  parent?: VariationParent;
  parent_product_id?: number;
  variation_color?: string;
  variation_parent?: boolean;
  variation_size?: string;
  attributes: ProductAttribute[];
  /** Absent, not empty, where the customer's saved answers count. */
  nutrition_attributes_for_you?: ProductAttribute[] | null;
  /** The recommender of the shelf that it came with. */
  rec_type?: string;
}

export interface ProductImageRecord {
  url: string;
  original_size_url?: string;
  webp_url?: string;
  is_placeholder?: boolean;
}
export interface ProductImageAssets {
  isPlaceholder: boolean;
  thumbnail?: string;
  /** Full size, at most six. */
  images: string[];
}
export interface NutritionEntry {
  name?: string;
  ingredients?: string;
  warnings?: string;
  nutritionLabels: { audience: string; labels: object[] }[];
}
export interface ProductAttribute {
  slug: string;
  tag: string;
}
export interface ProductPromotion extends PromotionRecord {
  white_label_key: string;
  start_date: string;
  category_id: number;
  display_title?: string;
}

/** The product that variations in colour and size belong to. */
export interface VariationParent {
  product_id: number;
  relationship: string;
  total_colors: number;
  variationProducts: VariationProduct[];
  variationDimensions: VariationDimension[];
}
export interface VariationProduct {
  product_id: number;
  relationship: string;
  color?: string;
  size?: string;
  countableSize?: string;
  price: number;
  sale_price: number;
  available: boolean;
  image_url: string;
  display_name: string;
}
/** A choice between colours comes before one between sizes. */
export type VariationDimension =
  | {
      component_type: 'color_image';
      key: 'color';
      title: 'Color';
      options: { name: string; swatch_url: string }[];
    }
  | { component_type: 'text'; key: 'size'; title: 'Size'; options: { name: string }[] };
