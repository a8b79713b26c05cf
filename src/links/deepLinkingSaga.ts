import type { Task } from 'redux-saga';
import { cancel, fork } from 'redux-saga/effects';
import { onOpenedUrl } from '../platform/openedUrls';
import { linkService, type OpenedLink } from '../platform/stand-ins/linkService';
import { DEEP_LINKING } from '../state/actionTypes';
import { safely, take, takeEvery } from '../state/effects';
import { followEvents } from '../state/followEvents';
import { deepLinkResolver } from './deepLinkResolver';
import { leaveOpenOrder } from './leaveOpenOrder';
import { routeBranchLink } from './routeBranchLink';

/** From outside. The app's own addresses, those of a search's cards, stay with the order that is being edited. */
function* followOpenedUrl(uri: string) {
  yield* leaveOpenOrder();
  yield* deepLinkResolver(uri);
}

function* subscribeLinking() {
  // Where the service cannot be listened to, the app's own addresses still lead on.
  yield fork(() => safely(followEvents<OpenedLink>, linkService.subscribe, routeBranchLink));
  yield fork(followEvents<string>, onOpenedUrl, followOpenedUrl);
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
