import type { ApiError, ErrorBody } from '../net/callApi';
import { PAYMENT_METHODS } from '../state/actionTypes';
import type { SavedCard } from './PaymentMethodRecord';

export interface NewCardOptions {
  /** No screen says so yet. */
  isDefault?: boolean;
  onSuccess?: (card: SavedCard) => void;
  /** Called when the customer has read why the card was not saved. */
  onFailure?: () => void;
}
interface NewCard extends NewCardOptions {
  /** What the card service gave for the card. */
  token: string;
  /** What it told of the card's number. Without them a card is never taken for this one. */
  lastDigits?: string;
}

export type PaymentMethodsAction =
  | { type: typeof PAYMENT_METHODS.PAYMENT_METHODS_REQUEST }
  | { type: typeof PAYMENT_METHODS.PAYMENT_METHODS_SUCCESS; payload: { credit_cards: SavedCard[] } }
  | { type: typeof PAYMENT_METHODS.PAYMENT_METHODS_FAILURE; error?: ApiError }
  | { type: typeof PAYMENT_METHODS.CREATE_PAYMENT_METHOD_REQUEST; payload: NewCard }
  | {
      type: typeof PAYMENT_METHODS.CREATE_PAYMENT_METHOD_SUCCESS;
      payload: { card: SavedCard; isPaymentNative: boolean };
    }
  | { type: typeof PAYMENT_METHODS.CREATE_PAYMENT_METHOD_FAILURE; payload: ErrorBody | undefined }
  | { type: typeof PAYMENT_METHODS.DELETE_PAYMENT_METHOD_REQUEST; payload: { cardId: number } }
  | {
      type: typeof PAYMENT_METHODS.DELETE_PAYMENT_METHOD_SUCCESS;
      payload: { response: unknown; cardId: number };
    }
  | { type: typeof PAYMENT_METHODS.DELETE_PAYMENT_METHOD_FAILURE; error: ApiError };

export const fetchPaymentMethods = (): PaymentMethodsAction => ({
  type: PAYMENT_METHODS.PAYMENT_METHODS_REQUEST,
});
export const addPaymentMethod = (payload: NewCard): PaymentMethodsAction => ({
  type: PAYMENT_METHODS.CREATE_PAYMENT_METHOD_REQUEST,
  payload,
});
export const deletePaymentMethod = (cardId: number): PaymentMethodsAction => ({
  type: PAYMENT_METHODS.DELETE_PAYMENT_METHOD_REQUEST,
  payload: { cardId },
});
