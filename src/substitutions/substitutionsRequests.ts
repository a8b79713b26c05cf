import { ENDPOINT } from '../net/ENDPOINT';
import { DeleteConfig, GetConfig, PostConfig, PutConfig } from '../net/RequestConfig';
import type { StoreParams } from '../shopping/shopSelectors';
import type { SubstituteChoice } from './SubstitutePreference';

type Id = number | undefined;

/** The server keeps a customer's choices for each store location apart. */
const locationOf = ({ metro_id, store_id, store_location_id }: StoreParams) => ({
  metro_id,
  store_id,
  store_location_id,
});

export const getSuggestedSubs = (productId: number, alwaysShowSubs = false) =>
  GetConfig({
    endpoint: ENDPOINT.SUBSTITUTIONS,
    params: { product_id: productId, always_show_subs: alwaysShowSubs },
  });

export const getSubstitute = (shop: StoreParams, productId: Id) =>
  GetConfig({ endpoint: ENDPOINT.PREFERENCE, params: { product_id: productId, ...shop } });

export const getSubstitutes = (shop: StoreParams, productIds: number[]) =>
  PostConfig({
    endpoint: ENDPOINT.PREFERENCES,
    payload: { product_ids: productIds, ...locationOf(shop), user_id: String(shop.user_id) },
  });

export const saveSubstitute = (shop: StoreParams, productId: Id, substitute: SubstituteChoice) =>
  PutConfig({
    endpoint: ENDPOINT.PREFERENCE,
    payload: {
      product: { ...locationOf(shop), product_id: productId },
      substitute:
        'do_not_sub' in substitute
          ? { do_not_sub: true }
          : { ...locationOf(shop), product_id: substitute.id },
    },
  });

export const deleteSubstitute = (shop: StoreParams, productId: Id) =>
  DeleteConfig({
    endpoint: ENDPOINT.PREFERENCE,
    params: { ...shop },
    payload: { ...locationOf(shop), product_id: productId },
  });
