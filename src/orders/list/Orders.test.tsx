import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { navigatorRef, NavigationService } from '../../navigation/NavigationService';
import { deviceStorage } from '../../platform/deviceStorage';
import { told } from '../../platform/stand-ins/told';
import { APP_LIFECYCLE } from '../../state/actionTypes';
import { store } from '../../state/store';

async function showTab(name: 'Orders' | 'Home' = 'Orders') {
  act(() => NavigationService.navigate(name));
  await pass(1);
}
/** Ana with only these of her orders, at her tab of orders. */
async function openWith(...ids: number[]) {
  const world = await openApp('ana@example.com');
  world.orders = Object.fromEntries(ids.map((id) => [id, world.orders[id]!]));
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
  const world = await openWith(100219);
  expect(textsOf('3+')).toHaveLength(1);
  const edit = async (fault: object) => {
    world.faults.push({ match: 'ORDERS_FETCH_ORDER', ...fault });
    fireEvent(screen.getByTestId('openOrder-0-Delivery'), 'accessibilityAction', {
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
});

test('only the order that goes into the cart shows progress', async () => {
  const world = await openWith(100208, 100207);
  world.faults.push({ match: 'ORDERS_FETCH_ORDER', status: 500, delay_ms: 1500 });
  const buttons = () => screen.getAllByLabelText('Reorder', { includeHiddenElements: true });
  for (const card of screen.getAllByTestId(/^deliveredOrder/))
    fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName: 'Reorder' } });
  await pass(1);
  expect(buttons()[0]).toBeBusy();
  expect(buttons()[1]).not.toBeBusy();
  await pass(1);
  expect(buttons()[0]).not.toBeBusy();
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

test('"No orders yet" is said only once the server has said so', async () => {
  const world = await openApp('cleo@example.com');
  world.faults.push({ match: 'FETCH_ORDERS', status: 500, delay_ms: 1500 });
  await showTab();
  expect(screen.getAllByTestId('orderListItemSkeleton')).toHaveLength(5);
  await pass(1);
  expect(screen.queryByText('No orders yet')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await pass(1);
  expect(screen.getByText('No orders yet')).toBeTruthy();
  fireEvent.press(screen.getByText('Search now'));
  await pass(1);
  expect(navigatorRef.getCurrentRoute()!.name).toBe('CategorySubnavScreen');
});
