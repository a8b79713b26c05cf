import { showOkAlert } from '../../components/overlays/alerts';
import { NavigationService } from '../../navigation/NavigationService';
import { rememberPlace } from '../../navigation/rememberPlace';
import { select } from '../../state/effects';
import { callInSession } from '../../state/inSession';
import { TEXT } from '../../text/TEXT';
import { getOpenOrderId } from '../ordersSelectors';

/** Says why nothing happens, and leads back to the order's items. Staying to fill the cart would look like ordering. */
export function* editTooLateSaga() {
  const orderId = yield* select(getOpenOrderId);
  const isStillHere = rememberPlace();
  yield* callInSession(showOkAlert, {
    title: TEXT.EDITING_CLOSED_TITLE,
    body: TEXT.EDITING_CLOSED_BODY,
  });
  if (orderId && isStillHere()) NavigationService.navigate('OrderDetails', { orderId });
}
