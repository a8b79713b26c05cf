import { useSelector } from 'react-redux';
import { ActivityIndicatorOverlay } from '../../components/overlays/ActivityIndicatorOverlay';
import { isGooglePay } from '../../payments/nativePay';
import type { PaymentMethodRecord } from '../../payments/PaymentMethodRecord';
import { TEXT } from '../../text/TEXT';
import { getIsUserUpdating } from '../../user/userSelectors';
import { getNewOrderPlacing, getNewOrderSubmitResponse } from '../newOrderSelectors';
import { type CheckoutState, getIsValidatingPromo } from './flow/CheckoutState';

/** Covers checkout, but only ever while a request is on its way: its end takes the cover away. */
export function CheckoutOverlay({
  state,
  selectedCard,
}: {
  state: CheckoutState;
  selectedCard: PaymentMethodRecord | undefined;
}) {
  const isPriced = !!useSelector(getNewOrderSubmitResponse).order.native_pay;
  const isBusy = useSelector(getNewOrderPlacing);
  const isPhoneUpdating = useSelector(getIsUserUpdating);

  function getText() {
    if (isBusy && !isPriced) return TEXT.VIEW_CHECKOUT_LOADING;
    if (isBusy && getIsValidatingPromo(state)) return TEXT.VIEW_CHECKOUT_VALIDATING;
    if (isBusy && isGooglePay(selectedCard?.stripe_tokenization_method))
      return TEXT.VIEW_CHECKOUT_PLACING;
    return isPhoneUpdating ? TEXT.VIEW_CHECKOUT_SAVING_PHONE : '';
  }
  const text = getText();
  return <ActivityIndicatorOverlay visible={!!text} textContent={text} />;
}
