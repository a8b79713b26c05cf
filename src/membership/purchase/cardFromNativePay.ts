import { delay } from 'redux-saga/effects';
import { paymentRequestWithNativePay } from '../../checkout/paymentRequestWithNativePay';
import { addPaymentMethod } from '../../payments/paymentMethodsActions';
import { getIsSavingCard } from '../../payments/paymentMethodsSelectors';
import { PAYMENT_METHODS } from '../../state/actionTypes';
import { put, select } from '../../state/effects';
import { callInSession, inSession, takeInSession } from '../../state/inSession';
import type { PassPackRecord } from '../PassPackRecord';
import { confirmPackPrice } from './confirmPackPrice';
import { Refusal } from './Refusal';

/** A card that was saved just now cannot be charged at once. */
const CARD_READY_MS = 5000;

const authorise = (amount: string) =>
  paymentRequestWithNativePay(amount, [{ label: 'Larko', amount }]).catch(({ message }: Error) => {
    throw new Refusal(message);
  });

const takeSavingOutcome = () =>
  takeInSession(
    PAYMENT_METHODS.CREATE_PAYMENT_METHOD_SUCCESS,
    PAYMENT_METHODS.CREATE_PAYMENT_METHOD_FAILURE,
  );

/** Has the price authorised on the device, and gives the card that stands for it. The caller closes the device's sheet. */
export function* cardFromNativePay(pack: PassPackRecord, creditShown: number) {
  const { tokenId } = yield* callInSession(authorise, (pack.totalCostCents / 100).toFixed(2));
  yield* confirmPackPrice(pack, creditShown); // the sheet may have been open for long

  // While another card is being saved ours would be dropped, and that one charged in its place.
  while (yield* select(getIsSavingCard)) yield* takeSavingOutcome();
  yield* put(addPaymentMethod({ token: tokenId }));
  const outcome = yield* takeSavingOutcome();
  if (outcome.type === PAYMENT_METHODS.CREATE_PAYMENT_METHOD_FAILURE)
    throw new Refusal(outcome.payload?.error?.message);

  yield* inSession(delay(CARD_READY_MS));
  return outcome.payload.card;
}
