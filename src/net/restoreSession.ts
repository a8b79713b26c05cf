import { otherTabs } from '../platform/otherTabs';
import { whenRestored } from '../state/persistence';
import { store } from '../state/store';
import { rehydrateJWT } from '../user/authenticationActions';
import { addAnonymousUserSecret, clearState, fetchUser, logOut } from '../user/userActions';
import { getUserId } from '../user/userSelectors';
import { readGuest } from './AnonymousUserStorage';
import { JwtSecureStorageService } from './JwtSecureStorageService';
import { traceTokens } from './traceTokens';

/** Puts into the state who is signed in on this device, guest or customer, unless it `isLate`. */
export async function restoreSession(isLate: () => boolean) {
  const [tokens, guest] = await Promise.all([
    JwtSecureStorageService.get(),
    readGuest(),
    whenRestored(), // whose tokens they are is known only then
  ]);
  traceTokens('readFromSecureStore - after getting token data from storage');
  if (isLate()) return undefined;

  const userId = getUserId(store.getState());
  // Somebody has signed in there while this page began. A phone's `timeOrigin` is when it was switched on.
  const isFromOtherTab = otherTabs.arePossible && (tokens.kept_at ?? 0) > performance.timeOrigin;
  if (tokens.access_token && !userId && !isFromOtherTab) {
    // Signed out a moment before the last run ended: the plain storage forgets at once, this one later.
    store.dispatch(logOut());
    return undefined;
  }
  // The user is stored apart, and another tab may have changed one without the other.
  const isSomebodyElse = tokens.user_id !== userId;
  if (isSomebodyElse) store.dispatch(clearState());
  store.dispatch(rehydrateJWT(tokens));
  const isGuest = guest.id !== 0 && guest.id === tokens.user_id;
  store.dispatch(addAnonymousUserSecret(isGuest ? guest.secret : ''));
  if (isSomebodyElse && tokens.access_token) store.dispatch(fetchUser());
  return tokens;
}
