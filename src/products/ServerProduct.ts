import type {
  ProductAttribute,
  ProductImageRecord,
  ProductPromotion,
  ProductRecord,
} from './ProductRecord';

/** A server leaves out what it does not know, or sends null for it. */
type Sparse<T> = { [Field in keyof T]?: T[Field] | null };

/** A product as the server sends it. Only `normalizeProduct` reads it. */
export type ServerProduct = Sparse<{
  product_id: number;
  display_name: string;
  name: string;
  brand_name: string;
  /** Dollars. */
  price: number;
  sale_price: number;
  on_sale: boolean;
  bogo: boolean;
  /** Pieces, or pounds for what is sold by weight. */
  quantity: number;
  note: string;
  for_you: boolean;
  bought: boolean;
  featured: boolean;
  description: string;
  bullet_points: string[];
  size: string;
  product_type: string;
  unit_weight: number;
  has_custom_label: boolean;
  description_label: string[];
  unit_of_measure: string;
  categories: ProductRecord['categories'];
  ingredients: string;
  allergen_info: string;
  choking_hazard: string;
  nutritional_details: { products?: ServerNutrition[] | null };
  beacons: ProductRecord['beacons'];
  coupon_id: string;
  oos: boolean;
  purchase_limit: number;
  low_stock: boolean;
  is_healthy_choice: boolean;
  parent: ServerVariationParent;
  parent_product_id: number;
  variation_color: string;
  variation_parent: boolean;
  variation_size: string;
  attributes: ProductAttribute[];
  nutrition_attributes_for_you: ProductAttribute[];
  image: ProductImageRecord;
  images: ProductImageRecord[];
  image_url: string;
  secondary_images: string[];
  cpg_promotions: ProductPromotion[];
  /** Not the server's: whoever reads a line of special requests sets it. */
  isCustomProduct: boolean;
}>;

interface ServerNutrition {
  name?: string;
  ingredients?: string;
  warnings?: string;
  audience?: string | null;
  labels?: object[] | null;
}
export interface ServerVariationParent {
  product_id: number;
  relationship: string;
  total_colors: number;
  variation_colors?: { color: string; swatch_url: string }[] | null;
  variation_sizes?: { size: string }[] | null;
  variation_products?: ServerVariation[] | null;
}
interface ServerVariation {
  product_id: number;
  relationship: string;
  variation_color?: string;
  variation_size?: string;
  size?: string;
  price: number;
  sale_price: number;
  available: boolean;
  image_url: string;
  display_name: string;
}
