import { DAY, instantAt, instantIn } from '../../instant';
import type { Id } from '../../records/people';
import type { Goods, KeptPromotion } from '../../shop/goods';
import { OUR_LABEL } from '../../shop/promotionRecord';
import { eveningIn } from './eveningIn';

type Texts = [name: string, description: string, motif: string];

function promotion(
  promotion_id: Id,
  type: KeptPromotion['type'],
  [display_name, display_description, motif]: Texts,
  details: Partial<KeptPromotion> & Pick<KeptPromotion, 'effect'>,
): KeptPromotion {
  return {
    promotion_id,
    type,
    audience: 'targeted',
    store_id: 1,
    white_label_key: OUR_LABEL,
    display_name,
    display_description,
    motif,
    category_id: 0,
    category_name: display_name,
    terms: `Once per ${type === 'spend_get' ? 'order' : 'customer'}, at Green Market. Alcohol, fees, tips and taxes do not count.`,
    start_date: instantIn(-3 * DAY),
    effect_type: 'subtotal_discount',
    threshold_amount: 0,
    ...details,
  };
}

const FREE_DELIVERY: Texts = ['Free delivery', 'Your next delivery is on us.', '🚚'];

export function demoPromotions(): Goods['promotions'] {
  // On the same day in Austin and in UTC: the app names the last day by either.
  const inTwoWeeks = instantAt(Date.parse(eveningIn(14)) - (5 * DAY) / 24);
  const promotions = [
    promotion(
      301,
      'next-order-discount',
      ['$10 off your next order', 'Save $10 when you spend $50 or more.', '🛍️'],
      { customer_id: 1001, effect: 1000, threshold_amount: 5000, valid_through: eveningIn(1) },
    ),
    promotion(302, 'delivery-fee-member', FREE_DELIVERY, {
      customer_id: 1005,
      effect: 1000,
      valid_through: eveningIn(7),
    }),
    promotion(303, 'delivery-fee-non-member', FREE_DELIVERY, {
      customer_id: 1021,
      effect: 1000,
      valid_through: eveningIn(9),
    }),
    promotion(
      304,
      'next-order-discount',
      ['$5 off a big shop', 'Save $5 when you spend $100 or more.', '🛒'],
      { audience: 'global', effect: 500, threshold_amount: 10000 },
    ),
    promotion(
      305,
      'spend_get',
      ['Spend $25, get $5', 'Spend $25 on breakfast favorites and earn a $5 credit.', '🥞'],
      {
        category_id: 4001,
        effect: 500,
        effect_type: 'credit',
        threshold_amount: 2500,
        start_date: instantIn(-5 * DAY),
        valid_through: inTwoWeeks,
      },
    ),
    promotion(
      306,
      'spend_get',
      ['Spend $20, save $4', 'Spend $20 on snacks to share and save $4 at checkout.', '🍿'],
      {
        category_id: 4002,
        effect: 400,
        threshold_amount: 2000,
        valid_through: inTwoWeeks,
        full_terms_title: 'Full terms',
        full_terms_url: '/pages/promotion-terms',
      },
    ),
    promotion(307, 'referral', ['Give $10, get $10', 'Good food is better shared.', '🎁'], {
      effect: 1000,
      effect_type: 'credit',
    }),
    promotion(308, 'spend_get', ['Spend $15, save $3', 'Save $3 on lunch box snacks.', '🥪'], {
      white_label_key: 'partner',
      category_id: 4003,
      effect: 300,
      threshold_amount: 1500,
    }),
  ];
  return Object.fromEntries(promotions.map((one) => [one.promotion_id, one]));
}
