import { ENDPOINT } from '../net/ENDPOINT';
import { fillPath } from '../net/fillPath';
import { DeleteConfig, GetConfig, PostConfig, PutConfig } from '../net/RequestConfig';
import type { ProductRecord } from '../products/ProductRecord';
import type { StoreParams } from '../shopping/shopSelectors';
import type { FavoritesGroupRecord } from './FavoritesGroupRecord';

/** What a group keeps of a product: as many as the customer has now, and at least one. */
export const favoriteQuantity = (product: ProductRecord) => product.normalizedQuantity || 1;

export const fetchFavoritesGroups = (shop: StoreParams) =>
  GetConfig({ endpoint: ENDPOINT.FAVORITES_GROUPS, params: { ...shop } });

export const createFavoritesGroup = (
  storeParams: StoreParams,
  title: string,
  description: string,
  products: ProductRecord[],
) =>
  PostConfig({
    endpoint: ENDPOINT.FAVORITES_GROUPS,
    payload: {
      ...storeParams,
      title,
      description,
      products: products.map((product) => ({ ...product, quantity: favoriteQuantity(product) })),
    },
  });

export const deleteFavoritesGroup = ({ id, context }: FavoritesGroupRecord) =>
  DeleteConfig({
    endpoint: fillPath(ENDPOINT.FAVORITES_GROUPS_BY_ID, id),
    payload: { id, ...context },
  });

/** A quantity of 0 takes the product out. */
export const updateFavoriteProduct = (
  storeParams: StoreParams,
  groupId: number,
  productId: ProductRecord['key'],
  quantity: number,
) =>
  PutConfig({
    endpoint: fillPath(ENDPOINT.FAVORITES_PRODUCT_UPDATE, groupId, productId),
    payload: { quantity, ...storeParams },
  });
