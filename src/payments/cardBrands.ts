import { ICONS } from '../components/icons/ICONS';
import { TEXT } from '../text/TEXT';
import { isApplePay, isGooglePay } from './nativePay';
import type { PaymentMethodRecord } from './PaymentMethodRecord';

interface Brand {
  name: string;
  picture: (typeof ICONS)[keyof typeof ICONS];
}
const BRANDS = new Map<string, Brand>([
  ['visa', { name: TEXT.CREDIT_CARD_VISA, picture: ICONS.CARD_VISA }],
  ['mastercard', { name: TEXT.CREDIT_CARD_MASTERCARD, picture: ICONS.CARD_MASTERCARD }],
  ['discover', { name: TEXT.CREDIT_CARD_DISCOVER, picture: ICONS.CARD_DISCOVER }],
  ['american express', { name: TEXT.CREDIT_CARD_AMEX, picture: ICONS.CARD_AMERICAN_EXPRESS }],
  ['jcb', { name: TEXT.CREDIT_CARD_JCB, picture: ICONS.CARD_JCB }],
  ['unionpay', { name: TEXT.CREDIT_CARD_UNION_PAY, picture: ICONS.CARD_UNION_PAY }],
  ['diners club', { name: TEXT.CREDIT_CARD_DINERS_CLUB, picture: ICONS.CARD_DINERS_CLUB }],
]);

/** Nothing for a brand that we don't know. */
export const cardBrandOf = ({ brand }: PaymentMethodRecord) =>
  BRANDS.get(brand?.toLowerCase() ?? '');

/** Nothing for a card that the customer entered. */
export function nativeBrandOf({
  stripe_tokenization_method: kind,
}: PaymentMethodRecord): Brand | undefined {
  if (isApplePay(kind)) return { name: TEXT.CREDIT_CARD_APPLE_PAY, picture: ICONS.CARD_APPLE_PAY };
  if (isGooglePay(kind)) return { name: TEXT.CREDIT_CARD_GOOGLE_PAY, picture: ICONS.CARD_G_PAY };
  return undefined;
}
