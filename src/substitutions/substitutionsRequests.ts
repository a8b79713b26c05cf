import { ENDPOINT } from '../net/ENDPOINT';
import { DeleteConfig, GetConfig, PostConfig, PutConfig } from '../net/RequestConfig';
import type { StoreParams } from '../shopping/shopSelectors';

/** The server keeps a customer's choices for each store location apart. */
export const locationOf = ({ metro_id, store_id, store_location_id }: StoreParams) => ({
  metro_id,
  store_id,
  store_location_id,
});
type Location = ReturnType<typeof locationOf>;
type ProductAt = Location & { product_id: number | undefined };

export const getSuggestedSubs = (productId: number, alwaysShowSubs = false) =>
  GetConfig({
    endpoint: ENDPOINT.SUBSTITUTIONS,
    params: { product_id: productId, always_show_subs: alwaysShowSubs },
  });

export const getSubstitute = (productId: number) =>
  GetConfig({ endpoint: ENDPOINT.PREFERENCE, params: { product_id: productId } });

export const getSubstitutes = (payload: Location & { product_ids: number[]; user_id: string }) =>
  PostConfig({ endpoint: ENDPOINT.PREFERENCES, payload });

export const saveSubstitute = (product: ProductAt, substitute: ProductAt | { do_not_sub: true }) =>
  PutConfig({ endpoint: ENDPOINT.PREFERENCE, payload: { product, substitute } });

export const deleteSubstitute = (payload: ProductAt) =>
  DeleteConfig({ endpoint: ENDPOINT.PREFERENCE, payload });
