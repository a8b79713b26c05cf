import { showOkAlert } from '../components/overlays/alerts';
import { TEXT } from '../text/TEXT';

let isOpen = false;

/** "Something went wrong". Changes that fail while it is open share it. */
export async function alertListFailure() {
  if (isOpen) return;
  isOpen = true;
  await showOkAlert({ title: TEXT.CART_BULK_ADD_ERROR_TITLE, body: TEXT.CART_BULK_ADD_ERROR_BODY });
  isOpen = false;
}
