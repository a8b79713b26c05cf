import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { isNativePay } from './nativePay';
import type { PaymentMethodRecord } from './PaymentMethodRecord';

/** The two parts of "4-2027" or "04/27". Nothing for any other form. */
export function splitDate(text: string) {
  const parts = text.split(text.includes('-') ? '-' : '/');
  return parts.length === 2 ? (parts as [string, string]) : undefined;
}

/** "04/27". A form that we don't know stays as it is. */
export function expirationDate(text: string) {
  const parts = splitDate(text);
  return parts ? `${parts[0].padStart(2, '0')}/${parts[1].slice(-2)}` : text;
}

/** "Exp 04/27". Native payments don't expire for the customer. */
export const paymentMethodExpiration = (method?: PaymentMethodRecord | null) =>
  method?.exp_date && !isNativePay(method.stripe_tokenization_method)
    ? format(TEXT.CREDIT_CARD_EXP, expirationDate(method.exp_date))
    : '';

/** "April of 2027" for a card; "April 07" for the month and day of a promotion. */
export function expirationDateA11yLabel(text?: string | null, isMonthAndDay = false) {
  if (!text) return undefined;
  const [first, second = ''] = splitDate(text) ?? [];
  const number = Number(first);
  if (!(number >= 1 && number <= 12)) return text;
  const month = new Date(2000, number - 1, 15).toLocaleDateString('en-US', { month: 'long' });
  return isMonthAndDay
    ? `${month} ${second.padStart(2, '0')}`
    : `${month} of 20${second.slice(-2)}`;
}
