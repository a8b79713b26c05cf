import { localTime } from '../localTime';
import type { Cents, OrderPromotion } from '../records/orders';
import { couponRecord, couponsOf, isExpired } from '../shop/couponRecord';
import type { KeptCoupon, KeptPromotion } from '../shop/goods';
import type { PricedLine } from '../shop/lineCost';
import { promotionRecord, promotionsFor } from '../shop/promotionRecord';
import type { Shop } from '../shop/shopOf';
import type { Account, World } from '../world';
import type { PromoCode } from './kept';
import { moneyText, sum } from './money';

export const orderPromotion = (promotion: KeptPromotion, lines: PricedLine[]) => ({
  ...promotionRecord(promotion, lines),
  promotion_key: `promotion-${promotion.promotion_id}`,
});

/** The promotions that take something off these lines. */
export const reachedPromotions = (world: World, shop: Shop, lines: PricedLine[]) =>
  promotionsFor(world, shop)
    .filter(({ type }) => type === 'next-order-discount' || type === 'spend_get')
    .filter(({ effect_type }) => effect_type === 'subtotal_discount')
    .map((promotion) => orderPromotion(promotion, lines))
    .filter(({ thresholds }) => thresholds[0]!.progress === 1);

function whyRefused(code: PromoCode, subtotal: Cents) {
  if (Date.parse(code.valid_through) <= Date.now()) return 'This code has expired.';
  if (subtotal < (code.minimum_subtotal ?? 0))
    return `This code needs a subtotal of ${moneyText(code.minimum_subtotal ?? 0)} or more.`;
  return undefined;
}

const termsOf = ({ discount, minimum_subtotal, valid_through }: PromoCode) => ({
  display_name: `${moneyText(discount)} off`,
  display_description: minimum_subtotal
    ? `On an order of ${moneyText(minimum_subtotal)} or more.`
    : 'On this order.',
  terms: 'The code can be used once. It does not pay for the delivery fee or the tip.',
  valid_through,
});

/** An entry for each code as it was typed, valid or not, and the codes that count: each of them once. */
export function checkCodes(world: World, customer: Account, typed: string[], subtotal: Cents) {
  const accepted: PromoCode[] = [];
  const entries = typed.map((promo_code): OrderPromotion => {
    const name = promo_code.trim().toUpperCase();
    const entry = { promotion_key: `code-${name}`, promo_code };
    const code = world.promo_codes[name];
    if (!code || accepted.includes(code) || customer.used_promo_codes?.includes(name))
      return { ...entry, promotion_invalid_reason: 'This code is not valid.' };
    const reason = whyRefused(code, subtotal);
    if (reason) return { ...entry, promotion_invalid_reason: reason };
    accepted.push(code);
    return { ...termsOf(code), ...entry };
  });
  return { entries, accepted };
}

/** When an order comes, and the zone whose calendar counts. */
export interface Arrival {
  time: number;
  timezone: string;
}

/** A coupon counts for the whole of its last day. */
function lastsUntil(coupon: KeptCoupon, { time, timezone }: Arrival) {
  const end = Date.parse(coupon.expired_at);
  return time < end || localTime(time, timezone).date === localTime(end, timezone).date;
}

/** What the clipped coupons that these lines complete are worth. */
export const couponSavings = (world: World, shop: Shop, lines: PricedLine[], arrival?: Arrival) =>
  sum(
    couponsOf(world, shop)
      .filter((coupon) => !isExpired(coupon) && (!arrival || lastsUntil(coupon, arrival)))
      .map((coupon) => couponRecord(shop, coupon, lines))
      .filter(({ clipped_at, completion_percent }) => clipped_at && completion_percent === 100)
      .map(({ face_value }) => face_value),
  );
