import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { requestsTo } from '../../../test/asCustomer';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { getCurrentRouteName, NavigationService } from '../../navigation/NavigationService';
import { queryClient } from '../../net/queryClient';
import { fetchOrder } from '../../orders/ordersActions';
import { getOrderById } from '../../orders/ordersSelectors';
import { getDidViewPreferredShopperMarketing } from '../../orders/preferredShopperMarketing';
import { store } from '../../state/store';

const ADDED = 'Added to preferred shoppers';
const track = jest.spyOn(AnalyticsService, 'track');
const alert = jest.spyOn(Alert, 'alert');
const told = () => track.mock.calls.filter(([name]) => /^(Modal|Preferred)/.test(name));

async function press(name: string, seconds = 2) {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await pass(seconds);
}

type Follower = 'AddPreferredShopper' | 'PreferredShopperMembership' | 'ShopperUnpaired';
async function openAfterRating(name: Follower, changes = {}) {
  const world = await openApp('ana@example.com');
  act(() => void store.dispatch(fetchOrder(100208)));
  await pass(1);
  act(() => NavigationService.push('OrderRating', { orderId: 100208 }));
  track.mockClear();
  alert.mockClear();
  const order = { ...getOrderById(100208)(store.getState())!, ...changes };
  act(() => NavigationService.push(name, { order }));
  await pass(1);
  return world;
}

test('the toast of an added shopper waits for the server, the customer does not', async () => {
  const world = await openAfterRating('AddPreferredShopper');
  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITES_ADD', delay_ms: 5000 });
  await press('Add shopper');
  expect(getCurrentRouteName()).toBe('Order');
  expect(screen.queryByText(ADDED)).toBeNull();
  await pass(5);
  screen.getByText(ADDED);

  const message = { content: 'add_shopper', message_name: 'add_shopper', source: 'larko' };
  const location = 'OrderRating';
  expect(told()).toEqual([
    ['Modal Message Viewed', { ...message, location }],
    [
      'Preferred Shopper List Updated',
      { location, shopper_id: 31, order_id: 100208, action_type: 'add' },
    ],
    ['Modal Button Clicked', { ...message, location }],
  ]);
});

test('an order without a shopper asks about "your shopper", and adds nobody', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(NOOP);
  const world = await openAfterRating('AddPreferredShopper', { driver: {} });
  screen.getByText('Great to hear!\nWant your shopper to be your shopper again?');
  await press('Add shopper');
  expect(requestsTo(world, 'MEMBER_SHOPPER_FAVORITES_ADD')).toEqual([]);
  expect(screen.queryByText(ADDED)).toBeNull();
  expect(alert.mock.calls).toMatchObject([{ 0: 'Something went wrong' }]);
  report.mockRestore();
});

test.each([
  ['AddPreferredShopper', /Want Annie R\./, 'Skip', 'skip_add_shopper', 'add_shopper'],
  ['ShopperUnpaired', /Annie R\. will not be/, 'Continue', 'continue', 'shopper_unpairing'],
  ['PreferredShopperMembership', /\$12\.50 store credit/, 'No thanks', 'get_larko_plenara', 'no'],
] as const)(
  '%s says %s, and "%s" leads to the order',
  async (name, text, way, content, message) => {
    await openAfterRating(name);
    screen.getByText(text);
    await press(way);
    expect(getCurrentRouteName()).toBe('Order');
    expect(told().at(-1)).toMatchObject([
      'Modal Button Clicked',
      { content, message_name: message },
    ]);
    expect(await getDidViewPreferredShopperMarketing()).toBe(name === 'PreferredShopperMembership');
  },
);

test('a list that cannot be read is not an empty one, and "Cancel" removes nobody', async () => {
  const world = await openApp('ana@example.com');
  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITES', status: 500 });
  act(() => NavigationService.push('PreferredShoppers'));
  await pass(1);
  expect(screen.queryByText('No shoppers yet')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await pass(1);
  screen.getByText('Omar Haddad');

  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITES', status: 500 });
  act(() => void queryClient.invalidateQueries());
  await pass(1);
  screen.getByText('Omar Haddad');
  fireEvent.press(screen.getByText('Try again'));
  await pass(1);
  expect(screen.queryByText('Try again')).toBeNull();
  await press('Remove');
  await press('Cancel');
  expect(requestsTo(world, 'MEMBER_SHOPPER_FAVORITES_REMOVE')).toEqual([]);

  world.settings.habits = ['empty lists are null'];
  world.customers[1001]!.pairings = []; // on another device
  act(() => void queryClient.invalidateQueries());
  await pass(1);
  screen.getByText('No shoppers yet');
});
