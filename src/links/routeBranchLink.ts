import { rememberPlace } from '../navigation/rememberPlace';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import type { OpenedLink } from '../platform/stand-ins/linkService';
import { pushMarketing } from '../platform/stand-ins/pushMarketing';
import { USER } from '../state/actionTypes';
import { call, select, take } from '../state/effects';
import { getIsUserFetching } from '../user/userSelectors';
import { LINK_ROUTE_HANDLERS } from './LINK_ROUTE_HANDLERS';
import { readLink } from './readLink';

/** The service could not be reached, or was asked twice: no news. */
const USUAL_ERROR =
  /trouble reaching the branch servers|session initialization already happened|poor network connectivity|request to branch server timed out/i;

/** Goes where a link of the deep-link service leads. */
export function* routeBranchLink({ error, params = {}, uri = '' }: OpenedLink) {
  if (error) {
    if (USUAL_ERROR.test(error)) return;
    crashReporter.leaveBreadcrumb('Branch Error', { message: error });
    crashReporter.notify(new Error(error));
    return;
  }
  // A link that opened the app waits for its customer: features and store come with the record.
  if (yield* select(getIsUserFetching)) {
    const isStillHere = rememberPlace();
    yield* take(USER.USER_FETCH_SUCCESS, USER.USER_FETCH_FAILURE);
    if (!isStillHere()) return;
  }

  const key = String(params.action || params.modal || params.path);
  const handler = Object.hasOwn(LINK_ROUTE_HANDLERS, key) ? LINK_ROUTE_HANDLERS[key] : undefined;
  // A key that is none of ours may be anything, a secret too.
  crashReporter.leaveBreadcrumb('Branch Link', handler && { key });
  if (!params['+clicked_branch_link']) return;
  pushMarketing.trackEmailConversion(uri);

  const link = readLink(params);
  if (handler && link) yield* call(handler, link);
}
