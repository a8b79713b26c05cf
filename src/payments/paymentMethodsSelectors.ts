import type { RootState } from '../state/rootReducer';

export const getPaymentMethods = (state: RootState) => state.paymentMethods.paymentMethods;
export const getPaymentMethodsOutcome = (state: RootState) => state.paymentMethods.listOutcome;
/** Only the server can say that no card is saved. */
export const getIsAwaitingPaymentMethods = (state: RootState) =>
  !getPaymentMethods(state).length && getPaymentMethodsOutcome(state) !== 'loaded';
/** One card is saved at a time: a request for another is dropped meanwhile. */
export const getIsSavingCard = (state: RootState) => Boolean(state.paymentMethods.isSavingCard);
/** The list is loading, or changing. */
export const getPaymentMethodsFetching = ({ paymentMethods }: RootState) =>
  Boolean(
    paymentMethods.isPaymentMethodsLoading ||
    paymentMethods.isSavingCard ||
    paymentMethods.isDeletingCard,
  );
