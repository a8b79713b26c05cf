import { spawn } from 'redux-saga/effects';
import { fetchOrdersSagas } from './fetchOrdersSagas';
import { deliveredOrdersSagas } from './workflows/deliveredOrdersSagas';
import { openOrdersSagas } from './workflows/openOrdersSagas';

/** Each group of watchers is on its own: one that fails leaves the others alive. */
export function* rootOrdersSagas() {
  yield spawn(fetchOrdersSagas);
  yield spawn(deliveredOrdersSagas);
  yield spawn(openOrdersSagas);
}
