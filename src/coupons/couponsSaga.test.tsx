import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { asCustomer, changeToStore } from '../../test/asCustomer';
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
import type { CouponRecord } from './CouponRecord';
import { clipCouponAction } from './couponsActions';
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
  const coupon = () => toast().toastProps.coupon as CouponRecord;
  await step(TISSUES, 2);
  render(<CouponProgressToast coupon={coupon()} />, withProviders);
  expect(screen.getByText('Add 3 more to get $2.00 off')).toBeTruthy();
  expect(screen.getByRole('progressbar', { value: { now: 40 } })).toBeTruthy();

  await step(TISSUES, 3);
  expect(coupon().hasAnimated).toBeUndefined();
  screen.rerender(<CouponProgressToast coupon={coupon()} />);
  expect(screen.getByText('-$2.00 applied at checkout')).toBeTruthy();
  await step(TISSUES, -1);
  await step(TISSUES, 1);
  expect(coupon()).toMatchObject({ isCompleted: true, hasAnimated: true });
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

test('a change of store drops the answer for the former one; coming back fills the wallet again', async () => {
  const world = await begin('Shop');
  const shelved = { ...coupons().wallet['c-102']!, coupon_id: 'on a shelf' };
  const shelves = [{ metadata: { coupons: [shelved] } }];
  renderHook(() => useShelvesCoupons(shelves), withProviders);
  world.faults.push({ match: 'COUPONS_CALCULATE', delay_ms: 3000 });
  await step(TISSUES, 1);
  await changeToStore(2);
  await wait(3000);
  expect(coupons().wallet['c-102']?.isCompleted).toBeFalsy();
  await changeToStore(1);
  await wait(10);
  expect(coupons().wallet).toMatchObject({ 'c-102': { isCompleted: true }, 'on a shelf': {} });
});

test('what one order has completed, the next has not lost', async () => {
  await begin('Order');
  dispatch(setContext('Order'));
  const open = async (id: number) => {
    dispatch(setOpenOrder(id));
    dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order: await fetchOrder(id) } });
    await wait(10);
    return coupons().orderWallet['c-102']?.isCompleted;
  };
  expect([await open(100219), await open(100218), toast().visible]).toEqual([true, false, false]);
});

test('a clip goes into the wallet of the moment of the press, and a refused one is told', async () => {
  const world = await begin('Shop');
  const alert = jest.spyOn(Alert, 'alert');
  world.faults.push({ match: 'COUPONS_CLIP', delay_ms: 500 });
  dispatch(clipCouponAction({ coupon_id: 'c-101' }));
  dispatch(setContext('Order'));
  await wait(600);
  expect([coupons().wallet['c-101']?.isClipped, coupons().orderWallet]).toEqual([true, {}]);

  dispatch(setContext('Cart'));
  dispatch(clipCouponAction({ coupon_id: 'c-107' }));
  await wait(10);
  expect(coupons().isClipping).toBe(false);
  expect(alert.mock.calls).toMatchObject([{ 0: 'Error', 1: expect.stringMatching(/expired/) }]);
});
