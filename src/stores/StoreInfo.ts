/** One store, as everybody may know it. */
export interface StoreInfo {
  id: number;
  name: string;
  description: string;
  background_color: string;
  circular_image_url: string;
  image: string;
  /** False for a shop of other things. */
  grocery: boolean;
  delivery_fee_message?: string | null;
}
