import { choosePromoLine, type Deals } from './choosePromoLine';

const coupon = { indicatorTitle: 'Buy 2, Get $1 Off', cartIndicatorTitle: 'Add 1 More' };
const completed = { ...coupon, isCompleted: true };
const promotionText = 'Spend $25';
const hidden = { isPromotionHidden: true };
const inCart = { isOnCartPage: true };

test.each<[Partial<Deals>, string, 'chip'?]>([
  [{}, ''],
  [{ promotionText }, 'Spend $25'],
  [{ bogo: true }, 'Buy 1, Get 1 Free'],
  [{ bogo: true, promotionText }, 'Multiple Promos'],
  [{ bogo: true, coupon }, 'Multiple Promos'],
  [{ bogo: true, promotionText, ...hidden }, 'Buy 1, Get 1 Free'],
  [{ promotionText, coupon }, 'Spend $25'],
  [{ promotionText, coupon, ...hidden }, ''],
  [{ coupon }, 'Buy 2, Get $1 Off', 'chip'],
  [{ coupon, ...inCart }, 'Add 1 More', 'chip'],
  [{ coupon: completed, quantity: 2 }, 'Coupon applied', 'chip'],
  [{ coupon: completed }, ''],
  [{ promotionText, earned: 'subtotal_discount', ...inCart, ...hidden }, 'Savings applied'],
  [{ promotionText, bogo: true, earned: 'credit', ...inCart }, 'Credits earned'],
])('%j reads "%s"', (deals, text, ...[chip]) => {
  const none = { coupon: {}, quantity: 0, isPromotionHidden: false, isOnCartPage: false };
  expect(choosePromoLine({ ...none, ...deals })).toEqual({ text, isCoupon: chip === 'chip' });
});
