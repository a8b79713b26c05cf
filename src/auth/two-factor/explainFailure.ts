import { showOkAlert } from '../../components/overlays/alerts';
import { describeFailure } from '../../net/displayLarkoAPIError';
import { TEXT } from '../../text/TEXT';

/** Says why a request came to nothing: in the server's words, where it has some. */
export const explainFailure = (error: unknown) =>
  showOkAlert({ title: TEXT.ERROR, body: describeFailure(error) });
