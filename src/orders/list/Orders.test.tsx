import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { Fault } from '../../../dev/backend/faults';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { navigatorRef, NavigationService } from '../../navigation/NavigationService';
import { deviceStorage } from '../../platform/deviceStorage';
import { told } from '../../platform/stand-ins/told';
import { APP_LIFECYCLE } from '../../state/actionTypes';
import { store } from '../../state/store';
import { fetchOrders } from '../ordersActions';

async function showTab(name: 'Orders' | 'Home' = 'Orders') {
  act(() => NavigationService.navigate(name));
  await pass(1);
}
/** Ana with only these of her orders, at her tab of orders. */
async function openWith(...ids: number[]) {
  const world = await openApp('ana@example.com');
  world.orders = Object.fromEntries(ids.map((id) => [id, world.orders[id]!]));
  store.dispatch(fetchOrders());
  await showTab();
  return world;
}
/** Of a card, whose content a phone's screen reader passes by. */
const textsOf = (text: string | RegExp) =>
  screen.queryAllByText(text, { includeHiddenElements: true });
const openRoutes = () =>
  navigatorRef.getRootState()!.routes[0]!.state!.routes.map(({ name }) => name);

test.each([
  [100215, 'openOrder', 'Upcoming', ['Edit items'], ['activate', 'Edit items']],
  [100214, 'deliveredOrder', 'Upcoming', [], ['activate', 'Reorder']],
  [100208, 'deliveredOrder', 'Past', ['Reorder'], ['activate', 'Reorder']],
  [100201, 'cancelledOrder', 'Past', ['Reorder'], ['Reorder']],
])(
  'order %i is an %s under "%s orders" with the buttons %j',
  async (id, kind, section, buttons, actions) => {
    await openWith(id);
    const card = screen.getByTestId(`${kind}-0-Delivery`);
    expect(screen.getByRole('heading', { name: / orders$/ })).toHaveTextContent(
      `${section} orders`,
    );
    expect(textsOf(/^(Edit items|Reorder)$/).map(({ props }) => props.children)).toEqual(buttons);
    expect(card.props.accessibilityActions).toMatchObject(actions.map((name) => ({ name })));

    told.analytics = [];
    fireEvent.press(card);
    await pass(1);
    expect(navigatorRef.getCurrentRoute()).toMatchObject({
      name: 'Order',
      params: { orderId: id },
    });
    expect(told.analytics).toContainEqual([
      'track',
      'Order Clicked',
      expect.objectContaining({ order_id: id, index: 0, past_order_flag: section === 'Past' }),
    ]);
  },
);

test('"Edit items" opens the items above their order once it is loaded, unless the customer has left', async () => {
  const world = await openWith(100219, 100218, 100208);
  expect(textsOf('3+')).toHaveLength(2); // of the last one only the entry of the list is known
  const edit = async (fault: object, index = 0) => {
    world.faults.push({ match: 'ORDERS_FETCH_ORDER', ...fault });
    fireEvent(screen.getByTestId(`openOrder-${index}-Delivery`), 'accessibilityAction', {
      nativeEvent: { actionName: 'Edit items' },
    });
    await pass(1);
  };
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  await edit({ status: 500 });
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Error']);
  await edit({ delay_ms: 1500 });
  await showTab('Home');
  expect(openRoutes()).toEqual(['Tabs']);

  await showTab();
  await edit({ delay_ms: 1500 });
  expect(openRoutes()).toEqual(['Tabs']);
  await pass(1);
  expect(openRoutes()).toEqual(['Tabs', 'Order', 'OrderDetails']);

  act(() => NavigationService.popToTop());
  await edit({ delay_ms: 1500 }, 1);
  await edit({ delay_ms: 1500 });
  expect(openRoutes()).toEqual(['Tabs']); // of two, the one that was pressed last
  await pass(1);
  expect(navigatorRef.getCurrentRoute()!.params).toEqual({ orderId: 100219 });
});

test('back in the app the list is read again, and orders that are over are no longer remembered as texted', async () => {
  const world = await openWith(100213, 100212);
  await deviceStorage.setItem('messageEducationalSheetViewed', '[100213,100212]');
  world.orders[100212]!.status = 'delivered';
  act(() => void store.dispatch({ type: APP_LIFECYCLE.APP_RESUME }));
  await pass(1);
  expect(screen.getByText('Past orders')).toBeTruthy();
  expect(await deviceStorage.getItem('messageEducationalSheetViewed')).toBe('[100213]');
});

test('a visit reads the list again: an order may have been on its way when the page was loaded', async () => {
  const world = await openWith(100215);
  const { orders } = world;
  for (const [known, text] of [
    [{}, 'No orders yet'],
    [orders, 'Upcoming orders'],
  ] as const) {
    await showTab('Home');
    world.orders = known;
    await showTab();
    screen.getByText(text);
  }
});

test.each([
  ['ana@example.com', 'Upcoming orders'],
  ['cleo@example.com', 'No orders yet'],
])('until the list of %s is read, nothing is said of it', async (email, text) => {
  const faults: Fault[] = [{ match: 'FETCH_ORDERS', status: 500, delay_ms: 1500, times: 0 }];
  const world = await openApp(email, { faults });
  await showTab();
  expect(screen.getAllByTestId('orderListItemSkeleton')).toHaveLength(5);
  await pass(1);
  expect(screen.queryByText(text)).toBeNull(); // though the last order is known
  world.faults = [];
  fireEvent.press(screen.getByText('Try again'));
  await pass(1);
  screen.getByText(text);
});

test('without orders the tab leads to the search', async () => {
  await openApp('cleo@example.com');
  await showTab();
  fireEvent.press(screen.getByText('Search now'));
  await pass(1);
  expect(navigatorRef.getCurrentRoute()!.name).toBe('CategorySubnavScreen');
});
