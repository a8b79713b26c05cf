import { showOkAlert } from '../components/overlays/alerts';
import { store } from '../state/store';
import { TEXT } from '../text/TEXT';
import { getSession } from '../user/authenticationSelectors';

let openInSession: number | undefined;

/** "Something went wrong". Changes that fail while it is open share it. */
export async function alertListFailure() {
  const session = getSession(store.getState());
  if (openInSession === session) return;
  openInSession = session;
  await showOkAlert({ title: TEXT.CART_BULK_ADD_ERROR_TITLE, body: TEXT.CART_BULK_ADD_ERROR_BODY });
  openInSession = undefined;
}
