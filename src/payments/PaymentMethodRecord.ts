import type { PAYMENT_TYPE } from '../config/constants';

export type NativePayKind = (typeof PAYMENT_TYPE)[keyof typeof PAYMENT_TYPE];

/** A way to pay: a saved card, or the choice of the device's own payment, which holds its kind alone. */
export interface PaymentMethodRecord {
  id?: number;
  brand?: string;
  last_4_digits?: string;
  /** Month and year, joined by "-" or "/". */
  exp_date?: string;
  default_source?: boolean;
  /** Absent for a card that the customer entered. */
  stripe_tokenization_method?: NativePayKind | null;
}

/** One that the server keeps. */
export interface SavedCard extends PaymentMethodRecord {
  id: number;
}
