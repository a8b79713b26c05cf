import type { Task } from 'redux-saga';
import { SAGA_ACTIONS } from './actionTypes';

/** What a screen runs once, in the background. `task` is its latest run. */
export interface Workflow {
  (): Generator<unknown, unknown, any>;
  task?: Task;
}
export type SagaAction =
  | { type: typeof SAGA_ACTIONS.RUN_SAGA; saga: Workflow }
  | { type: typeof SAGA_ACTIONS.CANCEL_SAGA; payload: { task?: Task } };

export const runSaga = (saga: Workflow): SagaAction => ({ type: SAGA_ACTIONS.RUN_SAGA, saga });
export const cancelSaga = (task?: Task): SagaAction => ({
  type: SAGA_ACTIONS.CANCEL_SAGA,
  payload: { task },
});
