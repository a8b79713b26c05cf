import { showOkAlert } from '../../components/overlays/alerts';
import { SSO_ERRORS } from '../../config/constants';
import { rememberPlace } from '../../navigation/rememberPlace';
import { TEXT } from '../../text/TEXT';

export const explainSocialFailure = ({ message }: { message?: string }) =>
  showOkAlert({
    title: TEXT.SSO_ERROR_TITLE,
    body: message === SSO_ERRORS.INCOMPLETE ? TEXT.SSO_INCOMPLETE_BODY : TEXT.SSO_ERROR_BODY,
  });

/** The sheet that a social sign-in was chosen in has closed. Whoever gave up comes back to it without a word. */
export const reopenAfterFailure = (reopen: () => void) => async (error: { message?: string }) => {
  const isStillHere = rememberPlace();
  if (error.message !== SSO_ERRORS.CANCEL) await explainSocialFailure(error);
  if (isStillHere()) reopen();
};
