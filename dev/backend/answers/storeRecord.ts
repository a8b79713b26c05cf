import type { Store } from '../records/people';
import type { KeptStore } from '../world';

/** 'pepper-lime' */
export const slugOf = ({ name }: KeptStore) => name.toLowerCase().replace(/[^a-z]+/g, '-');
export const logo = (store: KeptStore) => `/media/240x240/${slugOf(store)}-logo.png`;

export const storeRecord = (store: KeptStore): Store => ({
  id: store.id,
  name: store.name,
  description: store.description,
  background_color: store.background_color,
  circular_image_url: logo(store),
  image: `/media/750x420/${slugOf(store)}.png`,
  grocery: store.grocery,
  delivery_fee_message: store.delivery_fee_message ?? null,
});
