import type { RootState } from '../state/rootReducer';

export const getPaymentMethods = (state: RootState) => state.paymentMethods.paymentMethods;
export const getPaymentMethodsFetching = (state: RootState) =>
  Boolean(state.paymentMethods.isPaymentMethodsLoading);
export const getPaymentMethodsOutcome = (state: RootState) => state.paymentMethods.listOutcome;
/** One card is saved at a time: a request for another is dropped meanwhile. */
export const getIsSavingCard = (state: RootState) => Boolean(state.paymentMethods.isSavingCard);
