import { APPLE_PAY, GOOGLE_PAY, isApplePay, isGooglePay } from '../../../payments/nativePay';
import type { PaymentMethodRecord } from '../../../payments/PaymentMethodRecord';
import { Platform } from '../../../platform/Platform';
import { cardService } from '../../../platform/stand-ins/cardService';
import type { RootState } from '../../../state/rootReducer';
import { getGooglePayCheckoutToggle } from '../../../user/featureTogglesSelectors';
import { getAvailableCreditCards, getNewOrderSubmitResponse } from '../../newOrderSelectors';

/** The native pay that was used last, where this device has it; else the priced order's first card. */
export function getDefaultPaymentMethod(state: RootState): PaymentMethodRecord | null {
  const last = getNewOrderSubmitResponse(state).order.last_payment_method;
  if (isGooglePay(last) && getGooglePayCheckoutToggle() && Platform.OS === 'android')
    return GOOGLE_PAY;
  if (isApplePay(last) && cardService.canPayNatively()) return APPLE_PAY;
  return getAvailableCreditCards(state)[0] ?? null;
}
