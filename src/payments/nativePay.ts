import { PAYMENT_TYPE } from '../config/constants';
import type { PaymentMethodRecord } from './PaymentMethodRecord';

export const APPLE_PAY: PaymentMethodRecord = {
  stripe_tokenization_method: PAYMENT_TYPE.APPLE_PAY,
};
export const GOOGLE_PAY: PaymentMethodRecord = {
  stripe_tokenization_method: PAYMENT_TYPE.GOOGLE_PAY,
};

type Kind = string | null | undefined;

export const isApplePay = (kind: Kind) => kind === PAYMENT_TYPE.APPLE_PAY;
/** Older cards still carry the service's former name. */
export const isGooglePay = (kind: Kind) =>
  kind === PAYMENT_TYPE.GOOGLE_PAY || kind === PAYMENT_TYPE.ANDROID_PAY;
export const isNativePay = (kind: Kind) => isApplePay(kind) || isGooglePay(kind);
