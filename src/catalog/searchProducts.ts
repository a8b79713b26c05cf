import { ENDPOINT } from '../net/ENDPOINT';
import { FetchService } from '../net/FetchService';
import { PostConfig } from '../net/RequestConfig';
import type { StoreParams } from '../shopping/shopSelectors';

/** Of the shop of whatever the customer fills now, unless another is named. */
export const searchProducts = (
  search: object,
  shop: StoreParams = FetchService.getContextParams(),
) => PostConfig({ endpoint: ENDPOINT.SEARCH, payload: search, params: { ...shop } });
