import { createSelector } from 'reselect';
import type { CartProducts } from '../cart/CartRecord';
import { isVariationParent } from '../products/productKinds';
import type { ProductRecord } from '../products/ProductRecord';
import type { RootState } from '../state/rootReducer';
import { type FavoritesGroupRecord, withoutGroupQuantity } from './FavoritesGroupRecord';
import { withChange } from './favoritesReducer';

const NO_PRODUCTS: ProductRecord[] = [];

export const getFavoritesState = (state: RootState) => state.favorites;
export const getIsDeletingGroup = (state: RootState) => getFavoritesState(state).isDeletingGroup;
/** Those of the store in use in the server's order, with the changes made that it has not answered yet. */
export const getGroupsInOrder = createSelector(
  [getFavoritesState],
  ({ byLocation, location = 0 }) => {
    const { groups = [], pending = [] } = byLocation[location] ?? {};
    return pending.reduce(withChange, groups);
  },
);

/** By title, as the device's language orders words. */
export const getFavoritesGroups = createSelector([getGroupsInOrder], (groups) =>
  [...groups].sort((a, b) => a.title.localeCompare(b.title)),
);
/** Also of those that are being created. */
export const getGroupNames = createSelector(
  [getFavoritesGroups, getFavoritesState],
  (groups, { newTitles }) => [...groups.map(({ title }) => title), ...newTitles],
);

/** Every product of these groups, once, in the order of its first appearance. */
export function getFavoritesQueryProducts(groups: FavoritesGroupRecord[]) {
  const byKey = new Map<ProductRecord['key'], ProductRecord>();
  for (const { products } of groups)
    for (const product of products)
      if (!byKey.has(product.key)) byKey.set(product.key, withoutGroupQuantity(product));
  return [...byKey.values()];
}
export const getFavoriteProducts = createSelector([getFavoritesGroups], getFavoritesQueryProducts);

/** `isFavorite(state)(id)` */
export const isFavorite = createSelector(
  [getFavoriteProducts],
  (products) => (productId: number | undefined) => products.some(({ id }) => id === productId),
);

export const groupSelectorById = createSelector(
  [getGroupsInOrder],
  (groups) => (groupId: number) => groups.find(({ id }) => id === groupId),
);
export const getGroupProductSelector = createSelector(
  [groupSelectorById],
  (groupOf) => (groupId: number) => groupOf(groupId)?.products ?? NO_PRODUCTS,
);
export const getGroupProductsNotInCartByGroupId = createSelector(
  [getGroupProductSelector],
  (productsOf) => (groupId: number, cartProducts: CartProducts) =>
    productsOf(groupId).filter((product) => !keysOf(product).some((key) => cartProducts.has(key))),
);
/** A shirt that was kept without a size is in the cart when any of its sizes is. */
const keysOf = (product: ProductRecord) =>
  isVariationParent(product)
    ? [product.key, ...product.parent!.variationProducts.map(({ product_id }) => product_id)]
    : [product.key];
