import type { ApiError } from '../../net/callApi';
import type { RequestConfig } from '../../net/RequestConfig';
import { settle } from '../../net/settle';
import { normalizeOrder } from '../normalizeOrder';
import type { OrderRecord } from '../OrderRecord';
import { fetchOrder } from '../ordersRequests';
import type { ServerOrder } from '../ServerOrder';

export type Changed =
  | { order: OrderRecord; error?: undefined }
  | { order?: undefined; error: ApiError };

/** Sends a change that is answered with the order. When the answer is lost, `isMade` finds the change in the order. */
export function* changeOrder(
  id: number,
  change: RequestConfig,
  isMade: (order: OrderRecord) => boolean,
): Generator<unknown, Changed, any> {
  const { made, error } = yield* settle<ServerOrder>(change, {
    read: fetchOrder(id),
    find: (known) => (known.id && isMade(normalizeOrder(known)) ? known : undefined),
    proof: 'id',
  });
  return error ? { error } : { order: normalizeOrder(made) };
}
