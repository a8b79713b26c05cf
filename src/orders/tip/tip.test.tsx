import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { setTip } from '../../../dev/backend/orders/repriceOrder';
import type { World } from '../../../dev/backend/world';
import { requestsTo } from '../../../test/asCustomer';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { getCurrentRouteName, NavigationService } from '../../navigation/NavigationService';
import { APP_LIFECYCLE } from '../../state/actionTypes';
import { store } from '../../state/store';
import { fetchOrder } from '../ordersActions';

let world: World;
const track = jest.spyOn(AnalyticsService, 'track');
async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(2);
}
async function openTip(orderId: number) {
  act(() => void store.dispatch(fetchOrder(orderId)));
  await pass(1);
  act(() => NavigationService.push('ShopperOrderTip', { orderId }));
  await pass(1);
}
beforeEach(async () => {
  world = await openApp('ana@example.com');
  track.mockClear();
});

test('a first tip waits for a choice; a second one is told as a change', async () => {
  world.settings.habits = ['an order does not repeat its tip', 'amounts change their form'];
  await openTip(100208);
  await press('Save');
  await press('$10.00 tip not selected');
  world.faults.push({ match: 'ORDERS_PUT_TIP', after: true }); // it counts all the same
  await press('Save');
  expect(getCurrentRouteName()).toBe('OrderRating');
  await press('Tap to rate your shopper 3 out of 5 stars.');
  world.faults.push({ match: 'ORDERS_FETCH_ORDER', for_ms: 9000, status: 500 });
  await press('Submit');
  await openTip(100208);
  await press(/^No tip not selected/);
  await press('Save');
  expect(getCurrentRouteName()).toBe('Order'); // the stars are given

  expect(requestsTo(world, 'ORDERS_PUT_TIP').map(({ body }) => body)).toEqual([
    { tip: 10 },
    { tip: 0 },
  ]);
  expect(track.mock.calls.filter(([name]) => name.includes('Tip'))).toMatchObject([
    [
      'Shopper Tipped',
      { tip_value: 10, original_tip_source: 'after_delivery', default_tip_type: 'no_default' },
    ],
    ['Tip Updated', { existing_tip_value: 10, new_tip_value: null, order_id: 100208 }],
  ]);
});

test('a tip that is being saved stays as it is; one that was refused can be changed', async () => {
  jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  await openTip(100208);
  world.faults.push({ match: 'ORDERS_PUT_TIP', delay_ms: 3000, status: 422 });
  for (const name of ['$5.00 tip not selected', 'Save', '$10.00 tip not selected'])
    await press(name);
  screen.getByRole('button', { name: '$5.00 tip selected' });
  for (const name of ['$10.00 tip not selected', 'Save']) await press(name);
  expect(requestsTo(world, 'ORDERS_PUT_TIP').map(({ body }) => body)).toEqual([
    { tip: 5 },
    { tip: 10 },
  ]);
});

test('a screen that is opened again during a slow save can save once that has ended', async () => {
  await openTip(100208);
  world.faults.push({ match: 'ORDERS_PUT_TIP', delay_ms: 12_000 });
  await press('$5.00 tip not selected');
  await press('Save');
  await press('Back');
  await openTip(100208);
  await press('$10.00 tip not selected');
  await press('Save');
  await pass(4);
  expect(getCurrentRouteName()).toBe('ShopperOrderTip');
  await press('Save');
  expect(requestsTo(world, 'ORDERS_PUT_TIP').map(({ body }) => body)).toEqual([
    { tip: 5 },
    { tip: 10 },
  ]);
  expect(getCurrentRouteName()).toBe('OrderRating');
});

test('the tip of an open order starts as it is, also when another device has changed it, and its screen closes', async () => {
  await openTip(100219);
  screen.getByText('Add a tip for your shopper');
  expect(screen.queryByText(/order subtotal/)).toBeNull();
  screen.getByRole('button', { name: '$5.00 tip selected' });
  setTip(world.orders[100219]!, 1000);
  act(() => void store.dispatch({ type: APP_LIFECYCLE.APP_RESUME }));
  await pass(1);
  await press('Save');
  expect(requestsTo(world, 'OPEN_ORDER_UPDATE_TIP').map(({ body }) => body)).toEqual([{ tip: 10 }]);
  expect(getCurrentRouteName()).toBe('Home');
});

test.each([null, { id: 0, name: '' }])(
  'before anybody has claimed the order (%j), nothing stands where the shopper will be seen',
  async (driver) => {
    Object.assign(world.orders[100219]!, { driver });
    await openTip(100219);
    expect(screen.getByTestId('shopperOrderScreen')).toHaveTextContent(/^ReceiptAdd a tip/);
  },
);

test('the receipt shows what was asked for as out of stock, and its substitute once', async () => {
  const order = world.orders[100208]!;
  const line = order.order_lines.find(({ substituted }) => substituted)!;
  order.order_lines = [{ ...line, not_found: true }];
  await openTip(100208);
  await press('Receipt');
  expect(screen.getAllByRole('button', { name: /Granola/ })).toHaveLength(1);
  screen.getByRole('button', { name: 'Corn flakes out of stock' });
});

test('the receipt asks once for a card that the server does not have', async () => {
  world.faults.push({ match: 'ORDERS_FETCH_CREDIT_CARD', status: 404, times: 0 });
  await openTip(100208);
  const asked = () => requestsTo(world, 'ORDERS_FETCH_CREDIT_CARD').length;
  const before = asked();
  await press('Receipt');
  screen.getByText('Order #: 100208');
  expect(screen.queryByText('Items in order')).toBeNull();
  expect(asked()).toBe(before + 1);
});
