import { renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { World } from '../../../dev/backend/world';
import { asCustomer, requestsTo } from '../../../test/asCustomer';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { getPPOPassesBalance } from '../../membership/ppoPassesSelectors';
import { useCreditsBalanceQuery } from '../../membership/useCreditsBalanceQuery';
import { told } from '../../platform/stand-ins/told';
import { store } from '../../state/store';
import { cancelOrder, fetchOrder, updateOpenOrderTip } from '../ordersActions';
import { getOrderById, getOrderProgress } from '../ordersSelectors';

let world: World;
const alert = jest.spyOn(Alert, 'alert').mockImplementation((_, __, buttons) => {
  buttons![0]!.onPress!();
});
const titles = () => alert.mock.calls.map(([title]) => title);
const stored = (id: number) => getOrderById(id)(store.getState())!;
const events = () =>
  told.analytics!.flatMap(([kind, ...event]) => (kind === 'track' ? [event] : []));

beforeEach(async () => {
  world = await asCustomer('ana@example.com');
  alert.mockClear();
  told.analytics = [];
});

test.each([
  [100217, 'cancelled', 'Cancelled', [['Order Cancelled', { order_id: 100217 }]]],
  [100213, 'shopping', 'Error', []],
])('cancelling %i twice asks once, and leaves it %s', async (id, status, title, tracked) => {
  world.faults.push({ match: 'ORDERS_CANCEL', delay_ms: 500 });
  store.dispatch(cancelOrder(id));
  store.dispatch(cancelOrder(id));
  await wait(3000);
  expect(requestsTo(world, 'ORDERS_CANCEL')).toHaveLength(1);
  expect([stored(id).status, titles()]).toEqual([status, [title]]);
  expect(getOrderProgress(id)(store.getState()).isCancelling).toBe(false);
  expect(events()).toMatchObject(tracked);
});

test('the pass and the credits that paid for a cancelled order can be seen again', async () => {
  const credits = renderHook(() => useCreditsBalanceQuery().data, withProviders).result;
  await wait(100);
  const { id } = world.customers[1001]!.credits!.find(
    ({ amount_remaining }) => amount_remaining === 4,
  )!;
  Object.assign(world.orders[100217]!.spent, { passes: 1, credits: [{ id, cents: 200 }] });
  store.dispatch(cancelOrder(100217));
  await wait(1000);
  expect([getPPOPassesBalance(store.getState()), credits.current]).toEqual([4, 14.5]);
});

const UPDATED = ['Tip Updated', { existing_tip_value: 5, new_tip_value: 8, order_id: 100219 }];
const TIPPED = ['Shopper Tipped', { tip_value: 8, original_tip_source: 'upcoming_order' }];
test.each([
  { id: 100219, tip: 8, tracked: [UPDATED] },
  { id: 100218, tip: 8, tracked: [TIPPED] },
  { id: 100216, tip: 0, alerts: ["Couldn't update tip"] }, // too late
  { id: 100219, tip: 5, status: 500, alerts: ["Couldn't update tip"] },
])(
  'a tip of $8 before delivery, after which the order is shown as it is by now: %j',
  async ({ id, tip, status, tracked = [], alerts = [] }) => {
    store.dispatch(fetchOrder(id));
    await wait(100);
    world.orders[id]!.notes = 'Changed since';
    if (status) world.faults.push({ match: 'OPEN_ORDER_UPDATE_TIP', status });
    const onComplete = jest.fn();
    store.dispatch(updateOpenOrderTip(stored(id), 8, true, onComplete));
    await wait(1000);
    expect([stored(id), titles(), events()]).toMatchObject([
      { tip, notes: 'Changed since' },
      alerts,
      tracked,
    ]);
    expect(onComplete).toHaveBeenCalledTimes(1);
    expect(getOrderProgress(id)(store.getState()).isTipping).toBe(false);
  },
);

test.each([
  ['ORDERS_CANCEL', { drop: true }, { status: 'cancelled' }, ['Cancelled']],
  ['ORDERS_CANCEL', { status: 200, body: {} }, { status: 'cancelled' }, ['Cancelled']],
  ['OPEN_ORDER_UPDATE_TIP', { drop: true }, { tip: 8 }, []],
] as const)(
  'when %s ends with %j, it is in progress until the server has carried it out',
  async (match, answer, change, alerts) => {
    store.dispatch(fetchOrder(100219));
    await wait(100);
    world.faults.push({ match, ...answer, after: true, work_ms: 9000 });
    world.faults.push({ match: 'ORDERS_FETCH_ORDER', drop: true, for_ms: 5000 });
    const order = stored(100219);
    store.dispatch('tip' in change ? updateOpenOrderTip(order, 8, true) : cancelOrder(100219));
    const isInProgress = () =>
      Object.values(getOrderProgress(100219)(store.getState())).includes(true);
    await wait(9000);
    expect([isInProgress(), titles()]).toEqual([true, []]);
    await wait(2000);
    expect([isInProgress(), titles()]).toEqual([false, alerts]);
    expect(stored(100219)).toMatchObject(change);
    expect(requestsTo(world, match)).toHaveLength(1);
  },
);

test('a cancel that is slow holds up no other, and each is told of', async () => {
  world.faults.push({ match: 'ORDERS_CANCEL', delay_ms: 3000 });
  for (const id of [100219, 100218]) store.dispatch(cancelOrder(id));
  await wait(1000);
  expect([stored(100218).status, stored(100219).status]).toEqual(['cancelled', 'open']);
  expect(titles()).toEqual(['Cancelled']);
  await wait(3000);
  expect([stored(100219).status, titles()]).toEqual(['cancelled', ['Cancelled', 'Cancelled']]);
});
