import { AnalyticsService } from '../../analytics/AnalyticsService';
import { ORDER_EVENTS } from '../../analytics/vocabulary';
import { callApi } from '../../net/callApi';
import { crashReporter } from '../../platform/stand-ins/crashReporter';
import { isProduct, requestText } from '../../products/productKinds';
import { OPEN_ORDERS } from '../../state/actionTypes';
import { put, select } from '../../state/effects';
import { normalizeOrder } from '../normalizeOrder';
import type { OrderLineRecord } from '../OrderRecord';
import { addedProductsTold, updateOpenOrder } from '../ordersActions';
import * as requests from '../ordersRequests';
import { getAddedProductIds, getOrderById, getWaitingEdits } from '../ordersSelectors';
import { findEditedLine, hasEdit, isAdd, type OrderEdit, withEdit } from '../record/OrderEdit';
import type { ServerOrder } from '../ServerOrder';
import { type Changed, changeOrder } from './changeOrder';

/** More lines than this do not leave an order by one press. */
const SIGNIFICANT_LOSS = 25;

/** A success takes the edit out of those that wait, a failure all of its order. */
export function* sendEditSaga(edit: OrderEdit) {
  if (!(yield* select(getWaitingEdits)).includes(edit)) return; // an earlier one has failed
  const { orderId } = edit;
  const isStep = isAdd(edit);
  const { order, error } = yield* isStep ? sendStep(edit) : sendWholeList(edit);
  if (order)
    yield* put({
      type: isStep ? OPEN_ORDERS.ADD_TO_ORDER_SUCCESS : OPEN_ORDERS.UPDATE_UPCOMING_ORDER_SUCCESS,
      payload: { order },
    });
  else {
    const lost = (yield* select(getWaitingEdits)).filter((other) => other.orderId === orderId);
    yield* put({
      type: isStep ? OPEN_ORDERS.ADD_TO_ORDER_FAILURE : OPEN_ORDERS.UPDATE_UPCOMING_ORDER_FAILURE,
      payload: { orderId, error, lost },
    });
  }
}

function* sendStep(edit: OrderEdit & { step: number }) {
  const { orderId, product, step: qty } = edit;
  const entry = isProduct(product)
    ? {
        id: product.id!,
        qty,
        coupon_id: product.coupon_id,
        alcohol_terms_accepted: product.termsRequired || undefined, // before the edit was queued
      }
    : { name: requestText(product), qty };
  const held = (yield* select(getOrderById(orderId)))?.order_lines ?? [];
  return yield* changeOrder(orderId, requests.addToOrder(orderId, entry), (order) =>
    hasEdit(order, held, edit),
  );
}

/** The server deletes what the list does not name, so it is made of what the server holds now, never of our copy. */
function* sendWholeList(edit: OrderEdit): Generator<unknown, Changed, any> {
  const { orderId } = edit;
  yield* put(updateOpenOrder(orderId));
  const { response, error } = yield* callApi<ServerOrder | undefined>({
    request: requests.fetchOrder(orderId),
  });
  const order = response?.body && normalizeOrder(response.body);
  const held = order?.order_lines ?? [];
  if (!order || !held.length) return { error: error ?? {} };
  if (!findEditedLine(held, edit)) return { order };

  const lines = withEdit(held, edit);
  AnalyticsService.track('editOrder');
  yield* reportSignificantLoss(orderId, lines.length);
  const request = requests.updateOrder(orderId, { products: lines.map(toEntry) });
  const changed = yield* changeOrder(orderId, request, (known) => hasEdit(known, held, edit));
  if (changed.order) yield* trackAddedProducts(orderId, lines);
  return changed;
}

const toEntry = ({ requested_product: product, requested_qty: qty }: OrderLineRecord) =>
  product.isCustomProduct
    ? { name: product.description, qty }
    : { id: product.id!, qty, note: product.note, coupon_id: product.coupon_id };

function* reportSignificantLoss(orderId: number, sentLines: number) {
  const storedLines = (yield* select(getOrderById(orderId)))?.order_lines?.length ?? 0;
  if (storedLines - sentLines > SIGNIFICANT_LOSS)
    crashReporter.notify(new Error('Significant change in order lines update'), {
      order: { order_id: orderId, line_count: storedLines },
      preparedOrder: { line_count: sentLines },
    });
}

function* trackAddedProducts(orderId: number, sent: OrderLineRecord[]) {
  const ids = yield* select(getAddedProductIds(orderId));
  const added = sent.filter(
    ({ requested_product: { id, isCustomProduct } }) => !isCustomProduct && ids.includes(id!),
  );
  if (!added.length) return;
  AnalyticsService.track(ORDER_EVENTS.PRODUCTS_UPDATED, {
    order_id: orderId,
    product_id_array: added.map((line) => line.requested_product.id),
    qty_array: added.map((line) => line.requested_qty),
  });
  yield* put(addedProductsTold(orderId));
}
