import { showOkAlert } from '../../components/overlays/alerts';
import { SSO_ERRORS } from '../../config/constants';
import { rememberPlace } from '../../navigation/rememberPlace';
import { TEXT } from '../../text/TEXT';

export const explainSocialFailure = () =>
  showOkAlert({ title: TEXT.SSO_ERROR_TITLE, body: TEXT.SSO_ERROR_BODY });

/** The sheet that a social sign-in was chosen in has closed. Whoever gave up comes back to it without a word. */
export const reopenAfterFailure =
  (reopen: () => void) =>
  async ({ message }: { message?: string }) => {
    const isStillHere = rememberPlace();
    if (message !== SSO_ERRORS.CANCEL) await explainSocialFailure();
    if (isStillHere()) reopen();
  };
