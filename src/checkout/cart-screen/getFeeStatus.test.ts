import { getFeeStatus } from './getFeeStatus';

const member = {
  subtotal: 20,
  store: { store_id: 1 },
  isPickUp: false,
  isMember: true,
  showsPromotion: false,
};
const withMessage = { store_id: 1, deliveryFeeMessage: 'Fees vary.' };

test.each<[Partial<Parameters<typeof getFeeStatus>[0]>, shown: string, hasBar: boolean]>([
  [{}, 'Spend $15 more for FREE delivery.', true],
  [{ subtotal: 20.5 }, 'Spend $14.50 more for FREE delivery.', true],
  [{ subtotal: 34.99, isPickUp: true }, 'Spend $0.01 more for FREE pickup.', true],
  [{ subtotal: 35 }, 'Your order qualifies for free delivery!', true],
  [{ subtotal: 35 - 1e-12 }, 'Your order qualifies for free delivery!', true],
  [{ subtotal: 50, isPickUp: true }, 'Your order qualifies for free pickup!', true],
  [{ isMember: false }, '', false],
  [{ store: withMessage }, 'Fees vary.', false],
  [{ store: withMessage, isMember: false }, '', false],
  [{ store: { ...withMessage, store_id: 12 } }, '', false],
  [{ store: { store_id: 85 } }, '', false],
  [{ store: { store_id: 128 } }, '', false],
  [{ showsPromotion: true }, '', false],
])('a member’s cart of $20, but with %j, says "%s"', (facts, shown, hasBar) => {
  const status = getFeeStatus({ ...member, ...facts });
  expect(status.hideStatus ? '' : status.statusDescription).toBe(shown);
  expect(status.displayProgressAndFee).toBe(hasBar);
});
