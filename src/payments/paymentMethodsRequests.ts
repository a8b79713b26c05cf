import { ENDPOINT } from '../net/ENDPOINT';
import { fillPath } from '../net/fillPath';
import { DeleteConfig, GetConfig, PostConfig } from '../net/RequestConfig';

export const fetchPaymentMethods = () => GetConfig({ endpoint: ENDPOINT.CREDIT_CARDS });

export const addPaymentMethod = (card: { card_token: string; isDefault?: boolean }) =>
  PostConfig({
    endpoint: ENDPOINT.CREDIT_CARDS,
    payload: { card_token: card.card_token, default: card.isDefault },
  });

export const deletePaymentMethod = (cardId: number) =>
  DeleteConfig({ endpoint: fillPath(ENDPOINT.DELETE_CREDIT_CARD, cardId) });
