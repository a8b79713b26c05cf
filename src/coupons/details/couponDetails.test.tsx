/*
 * Tests the coupon screens against a simulated server and the real store, from clipping through
 * adding to the applied text. `openDetails` shows the sheet for a product; `openClipped` first
 * puts a clipped coupon in the wallet, so the sheet begins at the add panel. Checks go by button
 * names, by the requests that the world recorded and by the analytics events. The waits are tuned
 * to the panel animations and to the delays given to the server.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { asCustomer, requestsTo } from '../../../test/asCustomer';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { tracked } from '../../../test/tracked';
import { addToCart } from '../../cart/cartMutations';
import { getZarvoProducts } from '../../catalog/getZarvoProducts';
import { NavigationService } from '../../navigation/NavigationService';
import { told } from '../../platform/stand-ins/told';
import { store } from '../../state/store';
import { appendExpiration } from '../appendExpiration';
import type { ServerCoupon } from '../CouponRecord';
import { clipCouponAction, putCouponsInGlobalState } from '../couponsActions';
import { couponModals, couponSheets } from '../routes';

const [BANANAS, TURKEY, ALMONDS, SHIRT, COFFEE] = [10004, 10005, 10006, 10007, 10008];
const [DISH_SOAP, CEREAL, BLUE_SHIRT] = [10022, 10023, 10106];
const button = (name: string) => screen.queryByRole('button', { name });
/**
 * Doubles as a check: `button` gives null for a name that isn't on screen, and pressing null fails
 * the test.
 */
const press = (name: string) => fireEvent.press(button(name)!);
const added = () => tracked('Coupon Modal Added to Cart');
beforeEach(() => {
  told.analytics = [];
});

async function openDetails(coupon_id: string, productId: number) {
  const [product] = await getZarvoProducts([productId]);
  await showScreens(couponSheets, { coupon_id, product });
  await wait(1000);
}

test('a coupon that the wallet lacks is clipped, confirmed, filled and applied', async () => {
  const world = await asCustomer('ana@example.com');
  await openDetails('c-101', DISH_SOAP);
  press('Clip Coupon');
  expect(screen.getByText('Clipped')).toBeTruthy();
  // Those 1500 ms cover the whole change: 400 for the confirmation, 300 to fade out, 300 of pause
  // and 300 to fade in.
  for (let n = 0; n < 3; n++) await wait(500);
  expect(requestsTo(world, 'COUPONS_CLIP').map(({ query }) => query.coupon_id)).toEqual(['c-101']);

  press('Add 1 to Cart');
  for (let n = 0; n < 3; n++) await wait(1000);
  expect(screen.getByText('-$0.75 applied at checkout')).toBeTruthy();
  expect(added()).toMatchObject([
    { coupon_id: 'c-101', coupon_amount: '0.75', product_id: DISH_SOAP },
  ]);
});

test('the clip button ignores the clip of another coupon, and comes back when its own fails', async () => {
  const world = await asCustomer('ana@example.com');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await openDetails('c-101', DISH_SOAP);
  // Both clips fail, each 3000 ms after its request. The other coupon's starts at 0 and this one's
  // at 1000, so their answers come at about 3000 and 4000.
  world.faults.push({ match: 'COUPONS_CLIP', times: 2, status: 422, delay_ms: 3000 });
  act(() => void store.dispatch(clipCouponAction({ coupon_id: 'c-104' })));
  await wait(1000);
  press('Clip Coupon');

  // The other one's answer has come, this one's has not.
  for (let n = 0; n < 5; n++) await wait(500);
  // At about 3500 ms one alert has been shown, yet the button is still away, because the pending
  // state is looked up by `coupon_id`. By 5000 its own failure has come and the add panel has
  // faded out.
  expect([alert.mock.calls.length, button('Clip Coupon')]).toEqual([1, null]);
  for (let n = 0; n < 3; n++) await wait(500);
  expect(button('Clip Coupon')).toBeTruthy();
});

/** One that Ana has clipped. Its products are not counted until an answer says so. */
function clipped(needed: number, counted = 0): ServerCoupon {
  return {
    coupon_id: 'c-1',
    face_value: 100,
    clipped_at: '2025-01-01',
    completion_percent: 0,
    applied_product_quantity: needed,
    qualified_product_ids_in_order: Array(counted).fill(1),
  };
}
async function openClipped(productId: number, coupon: ServerCoupon) {
  const world = await asCustomer('ana@example.com');
  // Holds the recalculated progress back for 9000 ms, longer than these tests wait, so the counts
  // given in `coupon` stand.
  world.faults.push({ match: 'COUPONS_CALCULATE', times: 0, delay_ms: 9000 });
  store.dispatch(putCouponsInGlobalState({ coupons: [coupon] }));
  await openDetails('c-1', productId);
  return world;
}

// Ana's cart holds two boxes of cereal and three bananas. A package of almonds is a quarter pound.
test.each([
  { product: CEREAL, needed: 5, counted: 0, adds: 3, qty: [3] },
  { product: CEREAL, needed: 5, counted: 4, adds: 1, qty: [1] },
  { product: CEREAL, needed: 2, counted: 0, adds: 0, qty: [] },
  { product: BANANAS, needed: 5, counted: 3, adds: 2, qty: [0.8] },
  { product: ALMONDS, needed: 2, counted: 0, adds: 2, qty: [0.5] },
  { product: COFFEE, needed: 5, counted: 0, adds: 2, qty: [2] }, // its limit
])(
  'of $needed pieces of $product, with $counted counted, the button adds $adds',
  async ({ product, needed, counted, adds, qty }) => {
    // Traced: five boxes of cereal less the two in the cart leave 3, but with 4 counted by the
    // server only 1. For two boxes nothing is missing, so the button shows 0 and sends nothing.
    // What is sent can differ from the pieces on the button: 2 bananas go out as 0.8, and 2
    // packages of almonds as 0.5.
    const world = await openClipped(product, clipped(needed, counted));
    press(`Add ${adds} to Cart`);
    await wait(1100);
    await wait(1100);
    // Until the server has counted them, no more are offered.
    press('Add 0 to Cart');
    await wait(1100);
    // A single quantity at most, so the press on "Add 0 to Cart" has sent no second request.
    expect(requestsTo(world, 'CART_ADD').map(({ body }) => body.qty)).toEqual(qty);
  },
);

test('at the purchase limit the button is off', async () => {
  await openClipped(COFFEE, clipped(5));
  press('Add 2 to Cart');
  await wait(1100);
  await wait(1100);
  // The server now counts the 2 that were added, which leaves 3 of 5. The button names them, but
  // the limit has been reached, so it is disabled.
  const savings = { clipped_coupons: [clipped(5, 2)] };
  act(() => {
    store.dispatch({ type: 'COUPONS_PROGRESS_SUCCESS', payload: { basket: 'cart 101', savings } });
  });
  expect(button('Add 3 to Cart')).toBeDisabled();
});

test('color and size are asked for, also when one of them is at its limit', async () => {
  const world = await asCustomer('ana@example.com');
  world.products[SHIRT]!.purchase_limit = 1;
  // The blue shirt takes up the limit of 1 and counts as one of the two pieces needed, hence "Add
  // 1". This is also the one `CART_ADD` expected at the end; the press itself only opens the
  // picker, with the shirt and not its blue variation.
  await addToCart({ product: (await getZarvoProducts([BLUE_SHIRT]))[0]! });
  store.dispatch(putCouponsInGlobalState({ coupons: [clipped(2)] }));
  await openDetails('c-1', SHIRT);
  const push = jest.spyOn(NavigationService, 'push').mockImplementation();
  press('Add 1 to Cart');
  const product = expect.objectContaining({ id: SHIRT });
  expect(push.mock.calls).toEqual([['VariationPickerActionSheetOrModal', { product }]]);
  expect(added()).toEqual([]);
  expect(requestsTo(world, 'CART_ADD')).toHaveLength(1);
});

test('plain weight, of which more does not count for more, is not offered', async () => {
  // The coupon is clipped and still needs a piece, so only the kind of product keeps the add
  // button away. The link depends on `items_upc12` and stays.
  await openClipped(TURKEY, { ...clipped(1), items_upc12: ['1'] });
  expect(screen.queryByRole('button', { name: /^Add/ })).toBeNull();
  expect(button('See all eligible items')).toBeTruthy();
});

test.each([
  ['modal', couponModals],
  ['sheet', couponSheets],
])('the %s without a coupon clips nothing', async (_, screens) => {
  const world = await asCustomer('ana@example.com');
  const [product] = await getZarvoProducts([DISH_SOAP]);
  // The params lack a `coupon_id`. The button is shown all the same, and the handler behind it has
  // to hold the request back.
  await showScreens(screens, { product });
  await wait(1000);
  press('Clip Coupon');
  await wait(100);
  expect(requestsTo(world, 'COUPONS_CLIP')).toEqual([]);
});

test.each(['One per order', 'One per order.'])('"%s" gets one full stop', (text) => {
  expect(appendExpiration(text, 'Expires 3/09/2025')).toBe('One per order. Expires 3/09/2025');
});
