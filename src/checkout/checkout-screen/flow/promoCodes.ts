import type { CheckoutOrder } from '../../order/CheckoutOrder';

type Price = Pick<CheckoutOrder, 'promotions'>;

/** The promotion whose code this price has accepted. */
export const getAppliedPromotion = ({ promotions }: Price) =>
  promotions?.find((one) => one.promo_code && !one.promotion_invalid_reason);

const plain = (code: string) => code.trim().toUpperCase();

/** Why this price has refused a code, in whichever letters the server repeats it. */
export const getRefusal = ({ promotions }: Price, code: string) =>
  promotions?.find((one) => one.promo_code && plain(one.promo_code) === plain(code))
    ?.promotion_invalid_reason ?? undefined;
