import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { fillPath } from '../net/fillPath';
import type { OrderRecord } from './OrderRecord';

/** One order, as the server knows it now. */
export async function fetchOrder(id: number) {
  const { body } = await fetchWithAuth<OrderRecord>(fillPath(ENDPOINT.ORDERS_FETCH_ORDER, id));
  return body;
}
