import type { Task } from 'redux-saga';
import { cancel, cancelled, fork } from 'redux-saga/effects';
import { onOpenedUrl } from '../platform/openedUrls';
import { linkService, type OpenedLink } from '../platform/stand-ins/linkService';
import { DEEP_LINKING, USER } from '../state/actionTypes';
import { call, safely, select, take, takeEvery } from '../state/effects';
import { followEvents } from '../state/followEvents';
import { getIsUserFetching } from '../user/userSelectors';
import { deepLinkResolver } from './deepLinkResolver';
import { leaveOpenOrder } from './leaveOpenOrder';
import { linksUnderWay } from './linksUnderWay';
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

const fromOutside = <Link>(follow: (link: Link) => unknown, reopen: (link: Link) => void) =>
  function* (link: Link): Generator<unknown, void, any> {
    yield fork(keepUntilUserIsKnown, () => reopen(link));
    linksUnderWay.add(link);
    try {
      yield* call(follow, link);
    } finally {
      linksUnderWay.delete(link);
    }
  };

const followServiceLink = fromOutside(routeBranchLink, linkService.open);

let keptUrls: string[] = [];
function onUrl(listener: (url: string) => void) {
  keptUrls.forEach(listener);
  keptUrls = [];
  return onOpenedUrl(listener);
}

/** The app's own addresses, those of a search's cards, stay with the order that is being edited. */
const followOpenedUrl = fromOutside(
  function* (uri: string) {
    yield* leaveOpenOrder();
    yield* deepLinkResolver(uri);
  },
  (uri) => keptUrls.push(uri),
);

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
