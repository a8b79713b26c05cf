import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Alert } from 'react-native';
import { asCustomer, changeToStore, requestsTo } from '../../test/asCustomer';
import { inScreen } from '../../test/inScreen';
import { wait } from '../../test/time';
import { withProviders } from '../../test/withProviders';
import { addToCart, removeFromCart } from '../cart/cartMutations';
import { useCart } from '../cart/useCart';
import { getZarvoProducts } from '../catalog/getZarvoProducts';
import { routeRef } from '../navigation/NavigationService';
import { fetchOrder } from '../orders/fetchOrder';
import { setOpenOrder } from '../orders/ordersActions';
import { setContext } from '../shopping/contextActions';
import type { AppAction } from '../state/AppAction';
import { store } from '../state/store';
import { CouponProgressToast } from './CouponProgressToast';
import { clipCouponAction, putShelvesCouponsInGlobalState } from './couponsActions';
import { getIsClipping } from './couponsSelectors';
import { useShelvesCoupons } from './useShelvesCoupons';

const CEREAL = 10023;
const TISSUES = 10024;
const coupons = () => store.getState().coupons;
const toast = () => store.getState().toast;
const dispatch = (action: AppAction) => act(() => void store.dispatch(action));

/** Ana's two boxes of cereal complete c-102; her c-103 takes five tissues. */
async function begin(route: string) {
  const world = await asCustomer('ana@example.com');
  routeRef.current = { key: route, name: route };
  renderHook(useCart, withProviders);
  await wait(10);
  return world;
}
async function step(id: number, quantity: number) {
  const [product] = await getZarvoProducts([id]);
  const change = quantity > 0 ? addToCart : removeFromCart;
  await act(() => change({ product: product!, quantity: Math.abs(quantity) }));
  await wait(1100);
}

test.each([
  ['ShoppingCart', 'COUPON_NO_LONGER_APPLIES'],
  ['MixAndMatchPage', 'COUPON_PROGRESS_TOAST'],
  ['Shop', ''],
])('on %s a coupon that is no longer complete raises "%s"', async (route, type) => {
  await begin(route);
  expect([coupons().wallet['c-102']?.isCompleted, toast().visible]).toEqual([true, false]);
  await step(CEREAL, -1);
  expect([coupons().wallet['c-102']?.isCompleted, toast().type]).toEqual([false, type]);
});

test('the toast counts down to the saving, which is celebrated once', async () => {
  await begin('MixAndMatchPage');
  const shown = () => toast().toastProps as unknown as ComponentProps<typeof CouponProgressToast>;
  await step(TISSUES, 2);
  render(<CouponProgressToast {...shown()} />, withProviders);
  expect(screen.getByText('Add 3 more to get $2.00 off')).toBeTruthy();
  expect(screen.getByRole('progressbar', { value: { now: 40 } })).toBeTruthy();

  await step(TISSUES, 3);
  expect(shown().coupon.hasAnimated).toBeUndefined();
  screen.rerender(<CouponProgressToast {...shown()} />);
  expect(screen.getByText('-$2.00 applied at checkout')).toBeTruthy();
  await step(TISSUES, -1);
  await step(TISSUES, 1);
  expect(shown().coupon).toMatchObject({ isCompleted: true, hasAnimated: true });
});

test('an answer that was overtaken does not count', async () => {
  await begin('ShoppingCart');
  await step(CEREAL, -1);
  await wait(7000);
  const { fetch } = globalThis;
  let isFirst = true;
  globalThis.fetch = async (url, init) => {
    const isHeld = isFirst && (url as string).includes('calculateSavings');
    if (isHeld) isFirst = false;
    const response = await fetch(url, init);
    if (isHeld) await new Promise((resolve) => setTimeout(resolve, 3000));
    return response;
  };
  await step(TISSUES, 1);
  await step(CEREAL, 1);
  await wait(3000);
  expect([coupons().wallet['c-102']?.isCompleted, toast().visible]).toEqual([true, false]);
});

/** As the order's screen does. */
async function open(id: number) {
  dispatch(setOpenOrder(id));
  dispatch(setContext('Order'));
  dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order: await fetchOrder(id) } });
  await wait(10);
  return coupons().orderWallet['c-102']?.isCompleted;
}
const known = (coupon_id: string) => ({ ...coupons().wallet['c-102']!, coupon_id });

test('a late answer counts for the cart that it was asked about, at whatever store the customer is then', async () => {
  const world = await begin('Shop');
  world.faults.push({ match: 'COUPONS_CALCULATE', answer_delay_ms: 3000 });
  await step(CEREAL, -1);
  await changeToStore(2);
  await wait(3000);
  expect(coupons().wallet['c-102']).toBeUndefined();
  world.faults.push({ match: 'COUPONS_CALCULATE', delay_ms: 3000 });
  await changeToStore(1);
  expect(coupons().wallet['c-102']?.isCompleted).toBe(false);
});

test('what one order has completed, the next has not lost, whatever is in the cart', async () => {
  await begin('Order');
  expect([await open(100219), await open(100218), toast().visible]).toEqual([true, false, false]);
  const shelf = { type: 'coupons', items: [{ ...known('c-109'), completion_percent: 100 }] };
  renderHook(() => useShelvesCoupons([shelf], { shop: {}, isOrderContext: true }), inScreen);
  expect(coupons().orderWallet['c-109']?.completion_percent).toBe(0);
});

test('a coupon that is clipped in an order is clipped everywhere, and no older answer says otherwise', async () => {
  const world = await begin('Shop');
  const shelves = [{ metadata: { coupons: [{ ...known('c-101'), clipped_at: null }] } }];
  renderHook(() => useShelvesCoupons(shelves), inScreen);
  await open(100219);
  world.faults.push({ match: 'COUPONS_CLIP', delay_ms: 500 });
  dispatch(clipCouponAction({ coupon_id: 'c-101' }));
  dispatch(setContext('Cart'));
  await wait(600);
  dispatch(putShelvesCouponsInGlobalState({ shelves }));
  const { wallet, orderWallet } = coupons();
  expect([wallet, orderWallet].map((one) => one['c-101']?.isClipped)).toEqual([true, true]);

  await open(100206); // from another store
  dispatch(clipCouponAction({ coupon_id: 'c-101' }));
  await wait(100);
  const places = requestsTo(world, 'COUPONS_CLIP').map(({ query }) => query.store_location_id);
  expect(places).toEqual(['101', '201']);
});

test.each([
  ['c-101', { drop: true, after: true }, true, []],
  ['c-101', { drop: true }, true, []],
  ['c-107', { delay_ms: 3000 }, undefined, [['Error', expect.stringMatching(/expired/)]]],
])('a clip of %s with %j keeps an order waiting until it is known to be %s', async (...row) => {
  const [coupon_id, fault, isClipped, alerts] = row;
  const world = await begin('Shop');
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  world.faults.push({ match: 'COUPONS_CLIP', ...fault }, { match: 'COUPONS_CLIP', delay_ms: 3000 });
  dispatch(clipCouponAction({ coupon_id }));
  await wait(2000);
  expect(getIsClipping(store.getState())).toBe(true);
  await wait(3000);
  expect(getIsClipping(store.getState())).toBe(false);
  expect(coupons().wallet[coupon_id]?.isClipped).toBe(isClipped);
  expect(alert.mock.calls.map(([title, body]) => [title, body])).toEqual(alerts);
});
