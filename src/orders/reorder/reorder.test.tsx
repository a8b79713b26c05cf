import { act, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { Fault } from '../../../dev/backend/faults';
import { changeToStore, requestsTo } from '../../../test/asCustomer';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { cartSuccess } from '../../cart/cartActions';
import { getCart } from '../../cart/cartCache';
import { getToastState } from '../../components/toast/toastSelectors';
import { getCurrentRouteName, NavigationService } from '../../navigation/NavigationService';
import { normalizeProduct } from '../../products/normalizeProduct';
import { store } from '../../state/store';
import { TEXT } from '../../text/TEXT';
import type { OrderLineRecord } from '../OrderRecord';
import { addEntireOrderToCart } from '../ordersActions';
import { getIsAddingOrderToCart } from '../ordersSelectors';
import { normalizeZarvoProducts } from './normalizeZarvoProducts';

const product = (product_id: number, fields = {}) =>
  normalizeProduct({ product_id, name: `No. ${product_id}`, price: 2, ...fields });
const [milk, flakes, granola] = [product(1), product(2), product(3)];
const turkey = product(4, { product_type: 'by weight', unit_weight: 0.25 });
const melon = product(5, { product_type: 'by weight' });
const basil = product(1, { name: 'Basil', isCustomProduct: true });
const line = (requested_product: typeof milk, actual_product?: typeof milk) =>
  ({ requested_product, actual_product, requested_qty: 3 }) as OrderLineRecord;

// prettier-ignore
test.each([
  ['as it was', line(milk, milk), [milk], [{ id: 1, qty: 3 }], [], false],
  ['that was not found', line(milk), [milk], [{ id: 1, qty: 3 }], [], false],
  ['with a new price', line(milk, milk), [product(1, { price: 3 })], [{ id: 1, qty: 3 }], [], true],
  ['that is gone', line(milk), [], [{ id: 1, qty: 3 }], [1], true],
  ['by weight', line(turkey, turkey), [turkey], [{ id: 4, qty: 0.25 }], [], false],
  ['by a weight that the server does not tell', line(melon), [melon], [{ id: 5, qty: 1 }], [], false],
  ['substituted', line(flakes, granola), [flakes, granola], [], [], false],
  ['whose substitute is gone', line(flakes, granola), [flakes], [], [3], true],
  ['asked for in words', line(basil), [milk], [{ id: 1, name: 'Basil', qty: 3 }], [], true],
])('a line %s', (_, one, zarvoProducts, productsToAdd, productsToDisable, somethingHasChanged) => {
  expect(
    normalizeZarvoProducts({ order: { order_lines: [one] }, zarvoProducts }),
  ).toMatchObject({ productsToAdd, productsToDisable, somethingHasChanged });
});

const go = async (move: () => void, seconds = 1) => {
  act(move);
  await pass(seconds);
};
const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
async function reorder(orderId: number, fault?: Fault) {
  const world = await openApp('ana@example.com');
  if (fault) world.faults.push(fault);
  alert.mockClear();
  act(() => void store.dispatch(addEntireOrderToCart(orderId)));
  await pass(2);
  return world;
}

test('a reorder adds what is still sold and the cart lacks, once that is read, and says that something has changed', async () => {
  const world = await openApp('ana@example.com', { faults: [{ match: 'CART', delay_ms: 6000 }] });
  await go(() => void store.dispatch(addEntireOrderToCart(100208)), 6);
  const { products } = requestsTo(world, 'CART_BULK_ADD')[0]!.body as {
    products: { id: number; qty: number }[];
  };
  const added = products.filter(({ qty }) => qty > 0);
  expect(added.map(({ id }) => id)).toEqual([10010, 10025, 10038, 10008]);
  screen.getByText(/^Review items from your \w{3} \d+, \d{4} order\. There have been some changes/);
  expect(screen.queryByText('Delivered')).toBeNull();
});

test('the lines of an order that is still under way are listed', async () => {
  await reorder(100213);
  screen.getByText('Items in order');
  screen.getByTestId('deliveredProduct-1');
});

const REFERRAL = TEXT.EMPTY_ORDER_LINES_ERROR_TITLE;
test.each<[string, number, Fault | undefined, string[]]>([
  ['the order cannot be read', 100208, { match: 'ORDERS_FETCH_ORDER', drop: true }, ['Error']],
  ['the catalogue cannot be read', 100208, { match: 'ZARVO_PRODUCTS', status: 500 }, ['Error']],
  ['the order has no lines', 100204, undefined, [REFERRAL]],
  ['the cart refuses', 100208, { match: 'CART_BULK_ADD', status: 500 }, ['Something went wrong']],
  ['the order is of another store', 100206, undefined, []],
])('nothing is added when %s', async (_, orderId, fault, alerts) => {
  await reorder(orderId, fault);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(alerts);
  if (!alerts.length) expect(getToastState(store.getState()).type).toBe('CHANGE_STORE_TO_ADD_ITEM');
  expect(getCart().products.has(10038)).toBe(false);
  expect(getIsAddingOrderToCart(orderId)(store.getState())).toBe(false);
  expect(getCurrentRouteName()).toBe('Home');
});

test.each<[string, Fault[]]>([
  ['read after it', []],
  [
    'not read after it',
    [
      { match: 'CART', delay_ms: 0 }, // what it lacks is read first
      { match: 'CART', drop: true },
    ],
  ],
])('a reorder whose answer is lost adds nothing twice when the cart is %s', async (_, faults) => {
  const world = await openApp('ana@example.com');
  const reorderOnce = async () => {
    act(() => void store.dispatch(addEntireOrderToCart(100208)));
    await pass(2);
  };
  world.faults.push({ match: 'CART_BULK_ADD', after: true }, ...faults);
  await reorderOnce();
  const added = JSON.stringify(world.customers[1001]!.carts);
  await reorderOnce();
  expect(JSON.stringify(world.customers[1001]!.carts)).toBe(added);
  expect(getCurrentRouteName()).toBe('AddOrderToCartActionSheet');
});

test.each([
  { match: 'ZARVO_PRODUCTS' as const, sent: 0 },
  { match: 'CART_BULK_ADD' as const, sent: 1 },
])(
  'nothing goes into the cart of a store that the customer changes to while $match is answered, nor is said to',
  async ({ match, sent }) => {
    const world = await reorder(100208, { match, delay_ms: 6000 });
    await changeToStore(2);
    await pass(6);
    expect(requestsTo(world, 'CART_BULK_ADD')).toHaveLength(sent);
    expect(screen.queryByText('Items have been added to cart.')).toBeNull();
    expect(getIsAddingOrderToCart(100208)(store.getState())).toBe(false);
    expect(getCurrentRouteName()).toBe('Home');
  },
);

test('a read of the cart meanwhile is not taken for the answer', async () => {
  await reorder(100208, { match: 'CART_BULK_ADD', delay_ms: 4000 });
  act(() => void store.dispatch(cartSuccess(getCart())));
  await pass(1);
  expect(getCurrentRouteName()).toBe('Home');
  await pass(2);
  expect(getCurrentRouteName()).toBe('AddOrderToCartActionSheet');
});

const isBusy = () => getIsAddingOrderToCart(100208)(store.getState());

test('of two orders, the second waits for the first, and says that it was added when that has opened its page', async () => {
  const world = await openApp('ana@example.com');
  world.faults.push({ match: 'CART_BULK_ADD', delay_ms: 2000 });
  store.dispatch(addEntireOrderToCart(100208));
  await go(() => void store.dispatch(addEntireOrderToCart(100207)), 4);
  expect(requestsTo(world, 'CART_BULK_ADD')).toHaveLength(2);
  expect(NavigationService.getRouteParams()).toMatchObject({ order: { id: 100208 } });
  screen.getByText('Items have been added to cart.');
});

test('a reorder adds nothing to a cart that is being ordered, nor covers the checkout', async () => {
  const world = await openApp('ana@example.com');
  world.faults.push({ match: 'ORDERS_FETCH_ORDER', delay_ms: 3000 });
  await go(() => void store.dispatch(addEntireOrderToCart(100208)));
  await go(() => NavigationService.navigate('Cart', { screen: 'Checkout' }), 5);
  expect([getCurrentRouteName(), isBusy()]).toEqual(['Checkout', true]);
  expect(requestsTo(world, 'CART_BULK_ADD')).toEqual([]);
  await go(() => NavigationService.navigate('Deals'), 2);
  expect([getCurrentRouteName(), isBusy()]).toEqual(['Deals', false]);
  expect(requestsTo(world, 'CART_BULK_ADD')).toHaveLength(1);
});
