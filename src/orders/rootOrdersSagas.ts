import { spawn } from 'redux-saga/effects';
import { deliveredOrdersSagas } from './deliveredOrdersSagas';
import { fetchOrdersSagas } from './fetchOrdersSagas';
import { openOrdersSagas } from './openOrdersSagas';

/** Each group of watchers is on its own: one that fails leaves the others alive. */
export function* rootOrdersSagas() {
  yield spawn(fetchOrdersSagas);
  yield spawn(deliveredOrdersSagas);
  yield spawn(openOrdersSagas);
}
