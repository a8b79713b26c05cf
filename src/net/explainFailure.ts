import { showOkAlert } from '../components/overlays/alerts';
import { SessionOver } from '../state/SessionOver';
import { TEXT } from '../text/TEXT';
import { describeFailure } from './displayLarkoAPIError';

/** "Error", and why: in the server's words, where it has some. Of a session that is over nobody is told anything. */
export async function explainFailure(error: unknown) {
  if (error instanceof SessionOver) return;
  await showOkAlert({ title: TEXT.ERROR, body: describeFailure(error) });
}
