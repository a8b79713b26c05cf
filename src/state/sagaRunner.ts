import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';
import { SAGA_ACTIONS } from './actionTypes';
import type { ActionOf } from './AppAction';
import { safely } from './effects';
import type { Workflow } from './sagaActions';

type CancelAction = ActionOf<typeof SAGA_ACTIONS.CANCEL_SAGA>;

/** Starts the workflow that an action carries, whatever its type, and cancels the one that it names. */
export function* sagaRunner() {
  while (true) {
    const action: { type: string; saga?: Workflow } = yield take('*');
    if (action.saga) action.saga.task = (yield fork(safely, action.saga)) as Task;
    if (action.type !== SAGA_ACTIONS.CANCEL_SAGA) continue;
    const { task } = (action as CancelAction).payload;
    if (task) yield cancel(task);
  }
}
