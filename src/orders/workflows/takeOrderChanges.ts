import { rememberPlace } from '../../navigation/rememberPlace';
import type { ActionOf, AppAction } from '../../state/AppAction';
import { call, select, takeEvery } from '../../state/effects';
import { inTurn } from '../../state/inTurn';
import { type AboutOrder, getOrderId } from '../ordersActions';
import { getOrderProgress } from '../ordersSelectors';
import type { OrderProgress } from '../record/OrderProgress';

/** Every answer holds the whole order: only of changes that go one after the other is the last answer the latest. */
export const lineOfOrder = (id: number) => `order ${id}`;

/**
 * Takes what a button asks for an order, in turn with what was asked earlier. A second press while the first is in
 * progress has its answer with that. `isStillHere` tells whether the customer is where they pressed.
 */
export const takeOrderChanges = <T extends Extract<AppAction, AboutOrder>['type']>(
  type: T,
  progress: keyof OrderProgress,
  worker: (action: ActionOf<T>, isStillHere: () => boolean) => unknown,
  lineOf = lineOfOrder,
) =>
  takeEvery(type, function* (action) {
    const isStillHere = rememberPlace();
    const id = getOrderId(action);
    function* change() {
      if ((yield* select(getOrderProgress(id)))[progress]) yield* call(worker, action, isStillHere);
    }
    yield* inTurn(lineOf(id), change());
  });
