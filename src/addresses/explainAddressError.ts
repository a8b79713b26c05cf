import { CHECKOUT_EVENTS } from '../analytics/vocabulary';
import { checkoutErrorEvent } from '../checkout/newOrderActions';
import { showOkAlert } from '../components/overlays/alerts';
import { type ApiError, type ErrorBody, isGone } from '../net/callApi';
import { displayLarkoAPIError } from '../net/displayLarkoAPIError';
import { store } from '../state/store';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';

/** An iPhone shows no alert while another one, or a sheet, is still closing. */
const CLOSING_MS = 400;

/** Tells the checkout and the customer that an address could not be saved or deleted. */
export async function explainAddressError(error: ApiError) {
  const { status, body } = error;
  store.dispatch(checkoutErrorEvent(CHECKOUT_EVENTS.EDIT_ADDRESS_STEP, body));
  await new Promise((resolve) => setTimeout(resolve, CLOSING_MS));
  const message = (body as ErrorBody | undefined)?.error?.message ?? '';
  const reason = isGone(error)
    ? TEXT.ADDRESS_GONE
    : displayLarkoAPIError(status ? body : error) || format(TEXT.ADDRESS_SAVE_BODY, message);
  void showOkAlert({ title: TEXT.ADDRESS_SAVE_ERROR, body: reason });
}
