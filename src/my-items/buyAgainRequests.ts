import { ENDPOINT } from '../net/ENDPOINT';
import { PostConfig, PutConfig } from '../net/RequestConfig';
import type { ProductRecord } from '../products/ProductRecord';
import type { ServerProduct } from '../products/ServerProduct';
import type { StoreParams } from '../shopping/shopSelectors';

export const PURCHASES_PER_PAGE = 25;

export interface PurchaseHistorySearchResponse {
  total_hits: number;
  hits_per_page: number;
  hits: ServerProduct[] | null;
}

const search = (hidden: boolean, shop: StoreParams, part: { page: number; facets?: [] }) => {
  const { store_id, metro_id, store_location_id, user_id } = shop;
  return PostConfig({
    endpoint: ENDPOINT.PURCHASE_HISTORY_SEARCH,
    params: { ...shop },
    payload: {
      hidden,
      store_id,
      metro_id,
      store_location_id,
      ...part,
      hits_per_page: PURCHASES_PER_PAGE,
      user_id,
    },
  });
};

/** Pages count from 1. */
export const fetchBuyAgainNew = (storeParams: StoreParams, page: number) =>
  search(false, storeParams, { page });

/** Only their first page is ever read, which the service knows as 0, too. */
export const fetchBuyAgainHiddenProductsNew = (storeParams: StoreParams) =>
  search(true, storeParams, { page: 0, facets: [] });

export const editBuyAgainProduct = (
  product: ProductRecord,
  userId: number | undefined,
  hidden: boolean,
) =>
  PutConfig({
    endpoint: ENDPOINT.PURCHASE_HISTORY_EDIT,
    payload: { hidden, product_id: product.id, user_id: userId },
  });
