/** A saved card. */
export interface PaymentMethodRecord {
  id: number;
  brand: string;
  last_4_digits: string;
}
export interface PaymentMethodsState {
  paymentMethods: PaymentMethodRecord[];
}
const initial: PaymentMethodsState = { paymentMethods: [] };

export const paymentMethodsReducer = (state = initial) => state;
