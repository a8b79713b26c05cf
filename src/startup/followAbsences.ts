import { refreshCart } from '../cart/cartQuery';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { appState } from '../platform/appState';
import { APP_LIFECYCLE } from '../state/actionTypes';
import { put, select, takeEvery } from '../state/effects';
import { getAccessToken } from '../user/authenticationSelectors';
import { refreshUser } from '../user/userActions';

/** Whoever is away for less has looked up a code or taken a picture. */
const ABSENCE_MS = 5000;

/** What the customer has, in queries that would pass for fresh for some minutes. */
const OWN = [
  QUERIES.CREDITS,
  QUERIES.CREDITS_BALANCE,
  QUERIES.SAVINGS_HISTORY,
  QUERIES.SPECIAL_REQUESTS,
];

/**
 * Another device may have changed the same account meanwhile. Orders, cards, plan and passes follow the customer; of
 * the queries, those that are shown are read now, the others when somebody looks.
 */
export function* followAbsences() {
  let leftAt = -Infinity;
  // An iPhone is "inactive" first, and so tells of no pause.
  appState.onChange((state) => {
    if (state === 'background') leftAt = Date.now();
  });
  yield* takeEvery(APP_LIFECYCLE.APP_RESUME, function* () {
    if (!(yield* select(getAccessToken))) return;
    void refreshCart();
    if (Date.now() - leftAt < ABSENCE_MS) return;
    yield* put(refreshUser());
    for (const name of OWN)
      void queryClient.invalidateQueries({ queryKey: [name] }, { cancelRefetch: false });
  });
}
