import { request } from '../net/fetchWithAuth';
import { normalizeOrder } from './normalizeOrder';
import type { OrderRecord } from './OrderRecord';
import * as requests from './ordersRequests';
import type { ServerOrder } from './ServerOrder';

/** One order, as the server knows it now. It is not stored. */
export async function fetchOrder(id: number): Promise<OrderRecord> {
  const { body } = await request<ServerOrder>(requests.fetchOrder(id));
  return normalizeOrder(body);
}
