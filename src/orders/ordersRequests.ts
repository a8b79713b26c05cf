import { ENDPOINT } from '../net/ENDPOINT';
import { fillPath } from '../net/fillPath';
import { GetConfig, PatchConfig, PostConfig, PutConfig } from '../net/RequestConfig';
import type { Params } from '../net/sendRequest';
import type { OrderRating } from './ordersActions';

/** A product by its id, or a special request by its text. */
type ProductEntry =
  | {
      id: number;
      qty: number;
      note?: string;
      coupon_id?: string | null;
      alcohol_terms_accepted?: boolean;
    }
  | { name: string; qty: number };

export const fetchOrders = (params?: Params) =>
  GetConfig({ endpoint: ENDPOINT.FETCH_ORDERS, params });
export const fetchOrder = (orderId: number) =>
  GetConfig({ endpoint: fillPath(ENDPOINT.ORDERS_FETCH_ORDER, orderId) });
export const fetchLastOrder = () => GetConfig({ endpoint: ENDPOINT.ORDERS_FETCH_LAST_ORDER });
export const fetchOrderCreditCard = (cardId: number) =>
  GetConfig({ endpoint: fillPath(ENDPOINT.ORDERS_FETCH_CREDIT_CARD, cardId) });

/** The entry's `qty` is a step, not a total. */
export const addToOrder = (orderId: number, product: ProductEntry) =>
  PostConfig({
    endpoint: fillPath(ENDPOINT.ADD_TO_ORDER, orderId),
    payload: { products: [product] },
  });
/** The server deletes every line that the list does not name. */
export const updateOrder = (orderId: number, payload: { products: ProductEntry[] }) =>
  PatchConfig({ endpoint: fillPath(ENDPOINT.ORDERS_PATCH_ORDER, orderId), payload });
/** A 405 means that the tip can no longer be changed. */
export const openOrderUpdateTip = (orderId: number, tip: number) =>
  PatchConfig({ endpoint: fillPath(ENDPOINT.OPEN_ORDER_UPDATE_TIP, orderId), payload: { tip } });
export const cancelOrder = (orderId: number) =>
  PatchConfig({ endpoint: fillPath(ENDPOINT.ORDERS_CANCEL, orderId) });
export const rescheduleOrderEndpoint = (move: { orderId: number; timeSlotId: number }) =>
  PatchConfig({
    endpoint: fillPath(ENDPOINT.RESCHEDULE_ORDER, move.orderId),
    params: { time_slot_id: move.timeSlotId },
  });

export const createOrderLineFeedback = (orderId: number, orderLineId: number, reason: string) =>
  PostConfig({
    endpoint: ENDPOINT.ORDER_LINE_FEEDBACK,
    payload: { order_id: orderId, order_line_id: orderLineId, reason },
  });
export const tipOrder = (orderId: number, payload: { tip: number }) =>
  PutConfig({ endpoint: fillPath(ENDPOINT.ORDERS_PUT_TIP, orderId), payload });
export const postRating = ({ orderId, orderRating, larkoRating, tags, ...others }: OrderRating) =>
  PostConfig({
    endpoint: ENDPOINT.ORDERS_POST_RATING_V2,
    payload: {
      order_id: orderId,
      tags,
      shopper_rating: orderRating,
      larko_rating: larkoRating,
      ...others,
    },
  });
