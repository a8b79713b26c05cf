import { AnalyticsService } from '../../analytics/AnalyticsService';
import { ORDER_EVENTS } from '../../analytics/vocabulary';
import { callApi } from '../../net/callApi';
import type { RequestConfig } from '../../net/RequestConfig';
import { crashReporter } from '../../platform/stand-ins/crashReporter';
import { isProduct, requestText } from '../../products/productKinds';
import { OPEN_ORDERS } from '../../state/actionTypes';
import { put, select } from '../../state/effects';
import { SessionOver } from '../../state/SessionOver';
import { normalizeOrder } from '../normalizeOrder';
import type { OrderLineRecord } from '../OrderRecord';
import { updateOpenOrder } from '../ordersActions';
import * as requests from '../ordersRequests';
import { getAddedProductIds, getOrderById, getWaitingEdits } from '../ordersSelectors';
import { findEditedLine, isAdd, type OrderEdit, withEdit } from '../record/OrderEdit';
import type { ServerOrder } from '../ServerOrder';

/** More lines than this do not leave an order by one press. */
const SIGNIFICANT_LOSS = 25;

/** Works the queue off, one request at a time. A success takes its edit out of it, a failure all of that order. */
export function* sendEditsSaga() {
  while (true) {
    const [edit] = yield* select(getWaitingEdits);
    if (!edit) return;
    try {
      if (isAdd(edit)) yield* sendStep(edit);
      else yield* sendWholeList(edit);
    } catch (error) {
      if (error instanceof SessionOver) throw error;
      yield* put({
        type: isAdd(edit)
          ? OPEN_ORDERS.ADD_TO_ORDER_FAILURE
          : OPEN_ORDERS.UPDATE_UPCOMING_ORDER_FAILURE,
        payload: { orderId: edit.orderId, error },
      });
    }
  }
}

function* sendStep({ orderId, product, step: qty }: OrderEdit & { step: number }) {
  const entry = isProduct(product)
    ? { id: product.id!, qty, coupon_id: product.coupon_id }
    : { name: requestText(product), qty };
  const order = yield* askForOrder(requests.addToOrder(orderId, entry));
  yield* put({ type: OPEN_ORDERS.ADD_TO_ORDER_SUCCESS, payload: { order } });
}

/** The server deletes what the list does not name, so it is made of what the server holds now, never of our copy. */
function* sendWholeList(edit: OrderEdit) {
  const { orderId } = edit;
  yield* put(updateOpenOrder(orderId));
  const current = yield* askForOrder(requests.fetchOrder(orderId));
  const held = current.order_lines ?? [];
  if (!held.length) throw new NoOrder();
  if (!findEditedLine(held, edit)) {
    yield* put({ type: OPEN_ORDERS.UPDATE_UPCOMING_ORDER_SUCCESS, payload: { order: current } });
    return;
  }

  const lines = withEdit(held, edit);
  AnalyticsService.track('editOrder');
  yield* reportSignificantLoss(orderId, lines.length);
  const products = lines.map(toEntry);
  const order = yield* askForOrder(requests.updateOrder(orderId, { products }));
  yield* put({ type: OPEN_ORDERS.UPDATE_UPCOMING_ORDER_SUCCESS, payload: { order } });
  yield* trackAddedProducts(orderId, lines);
}

/** An answer that says "done", and holds no order. It has nothing to tell the customer. */
class NoOrder extends Error {}

/** Throws the failure. */
function* askForOrder(request: RequestConfig) {
  const { response, error } = yield* callApi<ServerOrder | undefined>({ request });
  if (error) throw error;
  if (!response.body?.id) throw new NoOrder();
  return normalizeOrder(response.body);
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
  if (added.length)
    AnalyticsService.track(ORDER_EVENTS.PRODUCTS_UPDATED, {
      order_id: orderId,
      product_id_array: added.map((line) => line.requested_product.id),
      qty_array: added.map((line) => line.requested_qty),
    });
}
