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
import { getIsUpdatingOpenOrderTip, getOrderById, getOrdersFetching } from '../ordersSelectors';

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
  expect(getOrdersFetching(store.getState())).toBe(false);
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
  { id: 100216, tip: 0, loads: 2 },
  { id: 100219, tip: 5, status: 500, alerts: ["Couldn't update tip"] },
])(
  'a tip of $8 before delivery: %j',
  async ({ id, tip, status, tracked = [], alerts = [], loads = 1 }) => {
    store.dispatch(fetchOrder(id));
    await wait(100);
    if (status) world.faults.push({ match: 'OPEN_ORDER_UPDATE_TIP', status });
    const onComplete = jest.fn();
    store.dispatch(updateOpenOrderTip(stored(id), 8, true, onComplete));
    await wait(1000);
    expect([stored(id).tip, titles(), events()]).toMatchObject([tip, alerts, tracked]);
    expect(requestsTo(world, 'ORDERS_FETCH_ORDER')).toHaveLength(loads);
    expect(onComplete).toHaveBeenCalledTimes(1);
    expect(getIsUpdatingOpenOrderTip(store.getState())).toBe(false);
  },
);
