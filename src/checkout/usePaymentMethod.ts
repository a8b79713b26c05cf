import { useSelector } from 'react-redux';
import { APPLE_PAY, GOOGLE_PAY, isApplePay, isGooglePay } from '../payments/nativePay';
import type { PaymentMethodRecord } from '../payments/PaymentMethodRecord';
import { useIsApplePaySupported, useIsGooglePaySupported } from '../payments/useNativePaySupport';
import { getDefaultPaymentMethod } from './checkout-screen/flow/getDefaultPaymentMethod';
import { getAvailableCreditCards } from './newOrderSelectors';

/** What pays: the customer's choice as long as it can, else the first default that can. */
export function usePaymentMethod(chosen: PaymentMethodRecord | undefined) {
  const cards = useSelector(getAvailableCreditCards);
  const usual = useSelector(getDefaultPaymentMethod);
  const hasApplePay = useIsApplePaySupported();
  const hasGooglePay = useIsGooglePaySupported();

  function canPay({ id, stripe_tokenization_method: kind }: PaymentMethodRecord) {
    if (isApplePay(kind)) return hasApplePay;
    if (isGooglePay(kind)) return hasGooglePay;
    return cards.some((card) => card.id === id);
  }
  return [chosen, usual, cards[0], APPLE_PAY, GOOGLE_PAY].filter((one) => !!one).find(canPay);
}
