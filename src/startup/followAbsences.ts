import { refreshCart } from '../cart/cartQuery';
import { APP_LIFECYCLE } from '../state/actionTypes';
import { put, select, takeEvery } from '../state/effects';
import { getAccessToken } from '../user/authenticationSelectors';
import { refreshUser } from '../user/userActions';

const { APP_RESUME, APP_PAUSE } = APP_LIFECYCLE;

/** Whoever is away for less has looked up a code or taken a picture. */
const ABSENCE_MS = 5000;

/** Another device may have changed the same account meanwhile. Orders, plan and passes follow the customer. */
export function* followAbsences() {
  let leftAt = -Infinity;
  yield* takeEvery(APP_PAUSE, () => (leftAt = Date.now()));
  yield* takeEvery(APP_RESUME, function* () {
    if (!(yield* select(getAccessToken))) return;
    void refreshCart();
    if (Date.now() - leftAt >= ABSENCE_MS) yield* put(refreshUser());
  });
}
