import { PaymentMethodsScreen } from './saved-cards/PaymentMethodsScreen';
import { CheckoutPaymentMethodSheet } from './sheet/CheckoutPaymentMethodSheet';

export const paymentScreens = {
  Payments: () => PaymentMethodsScreen,
};
export const paymentSheets = {
  CheckoutPaymentMethodSheet: () => CheckoutPaymentMethodSheet,
};
