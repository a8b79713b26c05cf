import { delay } from 'redux-saga/effects';
import { showOkAlert } from '../../components/overlays/alerts';
import { describeFailure } from '../../net/displayLarkoAPIError';
import { callInSession, inSession } from '../../state/inSession';
import { TEXT } from '../../text/TEXT';

/** Ends when it has been read. It waits a moment: an alert that opens under a tapping finger is never read. */
export function* alertFailure(error: unknown) {
  yield* inSession(delay(500));
  yield* callInSession(showOkAlert, { title: TEXT.ERROR, body: describeFailure(error) });
}
