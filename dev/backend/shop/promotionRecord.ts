import type { ProductPromotion } from '../records/catalogue';
import type { Promotion } from '../records/offers';
import type { Id } from '../records/people';
import type { Account, World } from '../world';
import type { KeptPromotion } from './goods';
import { isAlcohol } from './isAlcohol';
import { type PricedLine, subtotalOf } from './lineCost';
import type { Shop } from './shopOf';

export const OUR_LABEL = 'larko';

/** Members pay another fee, and are offered it by itself. */
const suits = ({ type }: KeptPromotion, { subscription }: Account) =>
  type !== (subscription ? 'delivery-fee-non-member' : 'delivery-fee-member');

const runningAt = (world: World, { customer, store_id }: Shop) =>
  Object.values(world.promotions).filter(
    (one) =>
      one.store_id === store_id &&
      (one.customer_id ?? customer.id) === customer.id &&
      suits(one, customer) &&
      !customer.used_promotions?.includes(one.promotion_id) &&
      (!one.valid_through || Date.parse(one.valid_through) > Date.now()),
  );

/** What this customer can still make use of in this store. */
export const promotionsFor = (world: World, shop: Shop) =>
  runningAt(world, shop).filter(({ white_label_key }) => white_label_key === OUR_LABEL);

const MONTH_AND_DAY = new Intl.DateTimeFormat('en-US', {
  month: 'numeric',
  day: 'numeric',
  timeZone: 'America/Chicago',
});

/** Alcohol never counts. */
const countsFor = ({ category_id }: KeptPromotion, { product }: PricedLine) =>
  !isAlcohol(product) &&
  (!category_id || product.cpg_promotions.some((one) => one.category_id === category_id));

/** A promotion with the progress that these lines make. */
export function promotionRecord(promotion: KeptPromotion, lines: PricedLine[]): Promotion {
  const { promotion_id: id, category_id, valid_through, threshold_amount } = promotion;
  const spent = subtotalOf(lines.filter((line) => countsFor(promotion, line)));
  return {
    promotion_id: id,
    type: promotion.type,
    audience: promotion.audience,
    display_name: promotion.display_name,
    display_description: promotion.display_description,
    category_name: promotion.category_name,
    terms: promotion.terms,
    full_terms_title: promotion.full_terms_title,
    full_terms_url: promotion.full_terms_url,
    valid_through,
    valid_through_string: valid_through && MONTH_AND_DAY.format(Date.parse(valid_through)),
    view_scope_title: promotion.display_name,
    view_scope_id: `promotion-${id}`,
    promotion_params: {
      id,
      category_id,
      position: id % 100,
      images: [{ image_url: `/media/360x360/promotion-${id}.webp` }],
    },
    thresholds: [
      {
        progress: spent < threshold_amount ? spent / threshold_amount : 1,
        effect: promotion.effect,
        effect_type: promotion.effect_type,
        threshold_amount,
        remaining_amount: Math.max(0, threshold_amount - spent),
      },
    ],
  };
}

/** The copies that a product carries: those of other apps too, and without progress. */
export const promotionsOn = (world: World, shop: Shop, productId: Id): ProductPromotion[] =>
  runningAt(world, shop)
    .filter(({ category_id }) => world.collections[category_id]?.product_ids.includes(productId))
    .map((promotion) => ({
      ...promotionRecord(promotion, []),
      white_label_key: promotion.white_label_key,
      start_date: promotion.start_date,
      category_id: promotion.category_id,
      display_title: promotion.display_name,
    }));
