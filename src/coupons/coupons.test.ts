import type { AppAction } from '../state/AppAction';
import { store } from '../state/store';
import { clearState } from '../user/userActions';
import type { CouponRecord, ServerCoupon } from './CouponRecord';
import { putShelvesCouponsInGlobalState, setCouponHasAnimated } from './couponsActions';
import { getCouponById, getCouponsOrderWallet, getEarliestCouponExpiry } from './couponsSelectors';
import { getDetailTitle, normalizeCoupon } from './normalizeCoupon';

const coupon = (fields: Partial<ServerCoupon> = {}): ServerCoupon => ({
  coupon_id: 'c-1',
  face_value: 150,
  clipped_at: null,
  completion_percent: 0,
  applied_product_quantity: 1,
  qualified_product_ids_in_order: [],
  ...fields,
});
const clipped = { clipped_at: '2026-03-01T10:00:00Z' };
const needsThree = { ...clipped, applied_product_quantity: 3 };

test.each<[Partial<CouponRecord>, Partial<CouponRecord>]>([
  [{ face_value: 5 }, { savings: '0.05', indicatorTitle: 'Save $0.05', expiresAt: '' }],
  [{ expired_at: '2025-03-09T12:00:00' }, { expiresAt: 'Expires 3/09/2025' }],
  [{ applied_product_quantity: 2 }, { indicatorTitle: 'Buy 2, Get $1.50 Off' }],
  [
    { ...needsThree, qualified_product_ids_in_order: [7, 7] },
    { active: 2, cartIndicatorTitle: 'Add 1 More, Get $1.50 Off' },
  ],
  [
    { ...needsThree, qualified_product_ids_in_order: [7, 7, 8] },
    { active: 3, cartIndicatorTitle: 'Buy 3, Get $1.50 Off' },
  ],
  [{ ...needsThree, qualified_product_ids_in_order: null, active: 1 }, { active: 1 }],
  [{ completion_percent: 100 }, { isCompleted: false }],
  [{ ...clipped, completion_percent: 100 }, { isCompleted: true }],
])('a coupon with %j shows %j', (fields, shown) =>
  expect(normalizeCoupon({ ...coupon(), ...fields })).toMatchObject(shown),
);

test('the details of a completed coupon say where it counts', () => {
  const done = normalizeCoupon(coupon({ ...clipped, completion_percent: 100 }));
  expect(getDetailTitle(done, true)).toBe('-$1.50 applied at checkout');
  expect(getDetailTitle(done, false)).toBe('-$1.50 applied to your order');
});

describe('the wallet', () => {
  const CART = 'cart 0'; // while no store is known
  const dispatch = (action: AppAction) => store.dispatch(action);
  const inWallet = (id: string) => getCouponById(id)(store.getState());
  const progress = (...clipped_coupons: ServerCoupon[]) =>
    dispatch({
      type: 'COUPONS_PROGRESS_SUCCESS',
      payload: { basket: CART, savings: { clipped_coupons } },
    });
  beforeEach(() => dispatch(clearState()));

  test('what an answer leaves out stays, and shelves only add', () => {
    progress(coupon({ ...clipped, completion_percent: 50 }));
    dispatch(setCouponHasAnimated({ coupon_id: 'c-1' }, CART));
    progress({ coupon_id: 'c-1', completion_percent: 100 } as ServerCoupon);
    const coupons = [null, coupon(), coupon({ coupon_id: 'c-2' })];
    dispatch(putShelvesCouponsInGlobalState({ shelves: [{}, { metadata: { coupons } }] }));
    expect(inWallet('c-1')).toMatchObject({
      isCompleted: true,
      hasAnimated: true,
      savings: '1.50',
    });
    expect(inWallet('c-2')).toMatchObject({ isClipped: false });
  });

  test('without any progress the cart completes nothing; the open order keeps its own', () => {
    const done = coupon({
      ...clipped,
      completion_percent: 100,
      expired_at: '2026-03-09T12:00:00Z',
    });
    progress(done, { ...done, coupon_id: 'c-2', clipped_at: null, expired_at: '2026-03-01' });
    const savings = { clipped_coupons: [done] };
    dispatch({ type: 'COUPONS_PROGRESS_SUCCESS', payload: { basket: 'order 0', savings } });
    expect(getEarliestCouponExpiry(store.getState())).toEqual(new Date(done.expired_at!));
    progress();
    expect(getEarliestCouponExpiry(store.getState())).toBeNull();
    expect(inWallet('c-1')).toMatchObject({ isCompleted: false, isClipped: true });
    expect(getCouponsOrderWallet(store.getState())['c-1']).toMatchObject({ isCompleted: true });
  });

  test('a coupon that has expired, or lost its last product, has no progress left', () => {
    const done = coupon({
      ...clipped,
      completion_percent: 100,
      qualified_product_ids_in_order: [7],
    });
    const begun = { ...done, coupon_id: 'c-2', clipped_at: null, completion_percent: 50 };
    progress(done, begun);
    progress(coupon({ coupon_id: 'c-3' }));
    expect(inWallet('c-1')).toMatchObject({ isCompleted: false, isClipped: true });
    expect(inWallet('c-2')).toMatchObject({ completion_percent: 0, active: 0 });
  });

  test('a list of coupons brings newer amounts, but no progress', () => {
    progress(coupon({ ...clipped, completion_percent: 100 }));
    const coupons = [coupon({ face_value: 300 })];
    const type = 'ADD_COUPONS_TO_STORE_WITH_CONTEXT';
    dispatch({ type, payload: { coupons, basket: CART } });
    expect(inWallet('c-1')).toMatchObject({ savings: '3.00', isCompleted: true });
  });

  test('an answer makes a new record only of a coupon that it changes', () => {
    progress(coupon(), coupon({ coupon_id: 'c-2' }));
    const unchanged = inWallet('c-1');
    progress(coupon(), coupon({ coupon_id: 'c-2', qualified_product_ids_in_order: [7] }));
    expect(inWallet('c-1')).toBe(unchanged);
    expect(inWallet('c-2').active).toBe(1);
  });

  test('a coupon that it lacks is always the same empty record, so that nothing draws anew', () => {
    dispatch(setCouponHasAnimated({ coupon_id: 'unknown' }, CART));
    expect(inWallet('unknown')).toEqual({});
    expect(inWallet('unknown')).toBe(inWallet('c-1'));
  });
});
