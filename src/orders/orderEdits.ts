import { PerformanceService } from '../analytics/PerformanceService';
import { ACTION_TRACING } from '../config/constants';
import type { AppAction } from '../state/AppAction';
import { store } from '../state/store';
import type { OrderedProduct } from './OrderRecord';
import { addToOrder, editTooLate, removeFromOrder, updateProductInOrder } from './ordersActions';
import { getHasWaitingEdits, getOpenOrder } from './ordersSelectors';

/** The edits of an order's lines, which do nothing unless it is open and editable at the press. Subscribes to nothing. */
export function orderEdits(orderId: number | null | undefined) {
  const edit = (trace: string, action: AppAction) => {
    const open = getOpenOrder(store.getState());
    if (open?.editable && open.id === orderId) dispatchTraced(trace, action, open.id);
  };
  return {
    addToOrder: (product: OrderedProduct, quantity?: number) =>
      edit(ACTION_TRACING.ADD_PRODUCT_TO_ORDER_ACTION, addToOrder(product, quantity)),
    removeFromOrder: (product: OrderedProduct) =>
      edit(ACTION_TRACING.REMOVE_PRODUCT_FROM_ORDER_ACTION, removeFromOrder(product)),
    addNoteToProduct: (product: OrderedProduct, note: string) =>
      edit(
        ACTION_TRACING.UPDATE_PRODUCT_IN_ORDER_ACTION,
        updateProductInOrder({ ...product, note }),
      ),
  };
}

/** For product controls, which may still be in view when the order has closed: a press then says so. */
export function openOrderEdits(): ReturnType<typeof orderEdits> {
  const open = getOpenOrder(store.getState());
  if (open?.editable) return orderEdits(open.id);
  const refuse = () => void store.dispatch(editTooLate());
  return { addToOrder: refuse, removeFromOrder: refuse, addNoteToProduct: refuse };
}

/** The trace lasts until the order is no longer being updated. */
function dispatchTraced(name: string, action: AppAction, orderId: number) {
  const trace = PerformanceService.newTrace(name);
  trace.start();
  store.dispatch(action);
  const unsubscribe = store.subscribe(() => {
    if (getHasWaitingEdits(orderId)(store.getState())) return;
    unsubscribe();
    trace.stop();
  });
}
