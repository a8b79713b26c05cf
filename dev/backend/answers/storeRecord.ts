import type { Store } from '../records/people';
import type { KeptStore } from '../world';

const picture = ({ name }: KeptStore, size: string) =>
  `/media/${size}/${name.toLowerCase().replaceAll(' ', '-')}.png`;
export const logo = (store: KeptStore) => picture(store, '240x240');

export const storeRecord = (store: KeptStore): Store => ({
  id: store.id,
  name: store.name,
  description: store.description,
  background_color: store.background_color,
  circular_image_url: logo(store),
  image: picture(store, '750x420'),
  grocery: store.grocery,
  delivery_fee_message: store.delivery_fee_message ?? null,
});
