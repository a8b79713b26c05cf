import { crashReporter } from '../platform/crashReporter';
import type { OpenedLink } from '../platform/linkService';
import { pushMarketing } from '../platform/pushMarketing';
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
    if (!USUAL_ERROR.test(error)) crashReporter.notify(new Error(error));
    return;
  }
  // A link that opened the app waits for its customer: features and store come with the record.
  if (yield* select(getIsUserFetching))
    yield* take(USER.USER_FETCH_SUCCESS, USER.USER_FETCH_FAILURE);
  if (!params['+clicked_branch_link']) return;
  pushMarketing.trackEmailConversion(uri);

  const key = String(params.action || params.modal || params.path);
  const link = readLink(params);
  if (!link || !Object.hasOwn(LINK_ROUTE_HANDLERS, key)) return;
  crashReporter.leaveBreadcrumb('Branch Link', { key });
  yield* call(LINK_ROUTE_HANDLERS[key]!, link);
}
