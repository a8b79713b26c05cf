export interface DeliveryStore {
  id: number;
  name: string;
  description: string;
  circular_image: string;
  /** New in this area. */
  recently_launched: boolean;
}
export interface PickupLocation {
  store_id: number;
  store_location_id: number;
  /** "5 Oak Avenue, Austin TX, 78702" */
  address: string;
  distance_amount?: number | string;
  distance_unit?: string;
  circular_image_url: string;
  /** These three are those of the store. */
  id?: number;
  name?: string;
  recently_launched?: boolean;
}
/** The stores that serve one address. */
export interface AvailableStores {
  delivery: DeliveryStore[];
  pickup_locations: PickupLocation[];
}
