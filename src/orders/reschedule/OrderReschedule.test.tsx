import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, Dimensions } from 'react-native';
import type { Fault } from '../../../dev/backend/faults';
import { requestsTo } from '../../../test/asCustomer';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { getCurrentRouteName, NavigationService } from '../../navigation/NavigationService';
import { APP_LIFECYCLE } from '../../state/actionTypes';
import { store } from '../../state/store';
import { fetchOrder } from '../fetchOrder';
import { fetchOrder as loadOrder } from '../ordersActions';
import { getOrderById } from '../ordersSelectors';

async function openByLink(orderId: number, ...faults: Fault[]) {
  const world = await openApp('ana@example.com');
  world.faults.push(...faults);
  const loading = fetchOrder(orderId);
  await pass(1);
  const order = await loading;
  act(() => NavigationService.push('OrderReschedule', { order, isFromBranchLink: true }));
  await pass(2);
  return world;
}
async function takeFirstWindow() {
  fireEvent.press(screen.getAllByRole('radio')[0]!);
  fireEvent.press(screen.getByRole('button', { name: 'Select delivery window' }));
  await pass(2);
}

test('an order with wine gets windows for alcohol, and a link leads on to the order', async () => {
  const track = jest.spyOn(AnalyticsService, 'track');
  const world = await openByLink(100218);
  expect(requestsTo(world, 'DELIVERY_WINDOWS').at(-1)!.query).toMatchObject({
    contains_alcohol: 'true',
    order_line_count: '3',
  });
  world.faults.push({ match: 'ORDERS_FETCH_ORDER', status: 500, times: 0 });
  await takeFirstWindow();

  const time_slot_id = Number(requestsTo(world, 'RESCHEDULE_ORDER')[0]!.query.time_slot_id);
  expect(track).toHaveBeenCalledWith('Delivery Window Submitted', {
    order_id: 100218,
    location: 'order_details',
    time_slot_id,
    first_available_slot: true,
    index: 0,
    display_type: 'page',
  });
  expect(getCurrentRouteName()).toBe('Order');
  act(() => NavigationService.pop());
  expect(getCurrentRouteName()).toBe('Orders');
  // The list knows of it, though the order itself cannot be read.
  const { time_start } = getOrderById(100218)(store.getState())!;
  expect(time_start).toBe(world.orders[100218]!.time_start);
});

test('the screen goes with the notice, also when that is left by the back key', async () => {
  await openByLink(100216);
  await takeFirstWindow();
  screen.getByText('Editable window closed');
  act(() => NavigationService.pop());
  await pass(2);
  expect(getCurrentRouteName()).toBe('Order');
});

test('windows that have filled up meanwhile do not end the choice, and are read anew', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  const world = await openByLink(100218);
  world.stores[1]!.has_no_windows = true;
  await takeFirstWindow();
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual([
    'Error',
    'This window is no longer available.',
  ]);
  screen.getByText('No more delivery windows available');
});

test('whoever has deleted the address of an order is told whom to call for another window', async () => {
  await openByLink(100218, { match: 'DELIVERY_WINDOWS', status: 404, times: 0 });
  screen.getByText(/^If you need a different time, call us/);
});

test('a window whose answer is lost is taken once, and told when the server has done it', async () => {
  const world = await openByLink(100218);
  world.faults.push({ match: 'RESCHEDULE_ORDER', after: true, work_ms: 5000 });
  world.faults.push({ match: 'ORDERS_FETCH_ORDER', drop: true, for_ms: 3000 });
  await takeFirstWindow();
  expect(screen.getByRole('button', { name: 'Select delivery window' })).toBeBusy();
  expect(screen.getAllByRole('radio').at(-1)).toBeDisabled();
  const window = Dimensions.get('window');
  act(() => Dimensions.set({ window: { ...window, width: 844, height: 390 } }));
  expect(screen.getAllByRole('radio').at(-1)).toBeDisabled();
  act(() => Dimensions.set({ window }));
  await pass(8);
  expect(getCurrentRouteName()).toBe('Order');
  expect(requestsTo(world, 'RESCHEDULE_ORDER')).toHaveLength(1);
});

test('an order shows the window that it has got though nobody could tell', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  const world = await openByLink(100218);
  act(() => void store.dispatch(loadOrder(100218)));
  await pass(1);
  alert.mockClear();
  world.faults.push({ match: 'RESCHEDULE_ORDER', after: true, status: 504 });
  world.faults.push({ match: 'ORDERS_FETCH_ORDER', status: 503, for_ms: 12_000 });
  await takeFirstWindow();
  await pass(30);
  expect(alert).toHaveBeenCalledTimes(1);
  const { time_start } = getOrderById(100218)(store.getState())!;
  expect(time_start).toBe(world.orders[100218]!.time_start);
});

test('a full window is told as such, though the order cannot be read', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  const world = await openByLink(100218);
  alert.mockClear();
  world.stores[1]!.has_no_windows = true;
  world.faults.push({ match: 'ORDERS_FETCH_ORDER', status: 503, times: 0 });
  await takeFirstWindow();
  await pass(20);
  expect(alert.mock.lastCall?.[1]).toBe('This window is no longer available.');
});

test('an order of one store is not offered the windows of another, where the customer shops now', async () => {
  const world = await openByLink(100218);
  expect(screen.getAllByRole('radio').length).toBeGreaterThan(0);
  world.customers[1001]!.store_id = 2; // on another device
  act(() => void store.dispatch({ type: APP_LIFECYCLE.APP_RESUME }));
  await pass(2);
  expect(screen.queryByRole('radio')).toBeNull();
  screen.getByText('Switch to Green Market to choose another delivery window.');
});

test('windows that cannot be read are not called none', async () => {
  await openByLink(100218, { match: 'DELIVERY_WINDOWS', status: 500, times: 0 });
  expect(screen.queryByText('No more delivery windows available')).toBeNull();
  screen.getByRole('button', { name: 'Select delivery window', disabled: true });
  screen.getByText('Try again');
});
