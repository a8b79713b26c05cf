import { useSelector } from 'react-redux';
import { isApplePay, isGooglePay } from './nativePay';
import { getPaymentMethods } from './paymentMethodsSelectors';
import { useIsApplePaySupported, useIsGooglePaySupported } from './useNativePaySupport';

/** The saved methods without what only another device can pay with. */
export function useUsableMethods() {
  const hasApplePay = useIsApplePaySupported();
  const hasGooglePay = useIsGooglePaySupported();
  return useSelector(getPaymentMethods).filter(
    ({ stripe_tokenization_method: kind }) =>
      (hasApplePay || !isApplePay(kind)) && (hasGooglePay || !isGooglePay(kind)),
  );
}
