import { ENDPOINT } from '../net/ENDPOINT';
import { PostConfig } from '../net/RequestConfig';

export const searchProducts = (params: object) =>
  PostConfig({ endpoint: ENDPOINT.SEARCH, payload: params, includeContextParams: true });
