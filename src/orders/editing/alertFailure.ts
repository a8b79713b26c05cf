import { delay } from 'redux-saga/effects';
import { explainFailure } from '../../net/explainFailure';
import { callInSession, inSession } from '../../state/inSession';

/** Ends when it has been read. It waits a moment: an alert that opens under a tapping finger is never read. */
export function* alertFailure(error: unknown) {
  yield* inSession(delay(500));
  yield* callInSession(explainFailure, error);
}
