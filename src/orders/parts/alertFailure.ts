import { showOkAlert } from '../../components/overlays/alerts';
import { describeFailure } from '../../net/displayLarkoAPIError';
import { SessionOver } from '../../state/SessionOver';
import { TEXT } from '../../text/TEXT';

/** Of a session that is over, nobody is told anything. */
export function alertFailure(error: unknown) {
  if (error instanceof SessionOver) return;
  void showOkAlert({ title: TEXT.ERROR, body: describeFailure(error) });
}
