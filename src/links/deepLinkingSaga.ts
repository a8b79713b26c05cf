import type { Task } from 'redux-saga';
import { cancel, cancelled, fork } from 'redux-saga/effects';
import { onOpenedUrl } from '../platform/openedUrls';
import { linkService, type OpenedLink } from '../platform/stand-ins/linkService';
import { DEEP_LINKING, USER } from '../state/actionTypes';
import { safely, select, take, takeEvery } from '../state/effects';
import { followEvents } from '../state/followEvents';
import { getIsUserFetching } from '../user/userSelectors';
import { deepLinkResolver } from './deepLinkResolver';
import { leaveOpenOrder } from './leaveOpenOrder';
import { routeBranchLink } from './routeBranchLink';

/** A link may open the app in a session that the server has ended. It is then for whoever signs in next. */
function* keepUntilUserIsKnown(reopen: () => void): Generator<unknown, void, any> {
  if (!(yield* select(getIsUserFetching))) return;
  try {
    yield* take(USER.USER_FETCH_SUCCESS, USER.USER_FETCH_FAILURE);
  } finally {
    if (yield cancelled()) reopen();
  }
}

function* followServiceLink(link: OpenedLink) {
  yield fork(keepUntilUserIsKnown, () => linkService.open(link));
  yield* routeBranchLink(link);
}

let keptUrls: string[] = [];
function onUrl(listener: (url: string) => void) {
  keptUrls.forEach(listener);
  keptUrls = [];
  return onOpenedUrl(listener);
}

/** From outside. The app's own addresses, those of a search's cards, stay with the order that is being edited. */
function* followOpenedUrl(uri: string) {
  yield fork(keepUntilUserIsKnown, () => keptUrls.push(uri));
  yield* leaveOpenOrder();
  yield* deepLinkResolver(uri);
}

function* subscribeLinking() {
  // Where the service cannot be listened to, the app's own addresses still lead on.
  yield fork(() => safely(followEvents<OpenedLink>, linkService.subscribe, followServiceLink));
  yield fork(followEvents<string>, onUrl, followOpenedUrl);
  yield* takeEvery(DEEP_LINKING.DEEP_LINKING_RESOLVE, ({ payload }) => deepLinkResolver(payload));
}

/** Follows links from one signed-in start of the app to its end. What still waits then, waits for nobody. */
export function* deepLinkingSaga() {
  while (true) {
    yield* take(DEEP_LINKING.DEEP_LINKING_INITIALIZE);
    const following: Task = yield fork(subscribeLinking);
    yield* take(DEEP_LINKING.DEEP_LINKING_LOGOUT);
    yield cancel(following);
    linkService.logout();
  }
}
