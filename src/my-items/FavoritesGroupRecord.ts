import { normalizeProduct } from '../products/normalizeProduct';
import type { ProductRecord } from '../products/ProductRecord';
import { withNormalizedQty } from '../products/quantities';
import type { ServerProduct } from '../products/ServerProduct';

/** A named list of favourite products. Every customer has at least one. */
export interface FavoritesGroupRecord {
  id: number;
  title: string;
  description: string;
  /** Their `quantity` is the group's own, not the cart's. */
  products: ProductRecord[];
  /** The server's; it wants it back when the group is deleted. */
  context?: object;
}
export interface ServerFavoritesGroup extends Omit<FavoritesGroupRecord, 'products'> {
  products?: ServerProduct[] | null;
}
export type GroupProducts = Pick<ServerFavoritesGroup, 'products'>;

export const findServerProduct = (group: GroupProducts | undefined, { id }: ProductRecord) =>
  group?.products?.find(({ product_id }) => product_id === id);

/** For whatever shows a favourite: the group's quantity must never be taken for the cart's. */
export const withoutGroupQuantity = (product: ProductRecord) =>
  withNormalizedQty({ ...product, quantity: 0 });

export const normalizeFavoritesGroup = (group: ServerFavoritesGroup): FavoritesGroupRecord => ({
  ...group,
  products: (group.products ?? []).map((product) => normalizeProduct(product)),
});
