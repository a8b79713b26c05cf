import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { asCustomer } from '../../test/asCustomer';
import { wait } from '../../test/time';
import { withProviders } from '../../test/withProviders';
import { getZarvoProducts } from '../catalog/getZarvoProducts';
import { fetchOrder } from '../orders/fetchOrder';
import { setOpenOrder } from '../orders/ordersActions';
import { setContext } from '../shopping/contextActions';
import { subscribeToAction } from '../state/actionListeners';
import { store } from '../state/store';
import type { CartItem } from './CustomItem';
import { useCart } from './useCart';
import { useProduct } from './useProduct';

function tile(product: CartItem, setting: object = withProviders) {
  const drawn = jest.fn(useProduct);
  return { drawn, result: renderHook(() => drawn(product), setting).result };
}
const onCoveredScreen = {
  wrapper: ({ children }: { children: ReactNode }) =>
    createElement(NavigationContext, { value: { isFocused: () => false } as never }, children),
};

test('a tile is drawn again for its own line and for nothing else, on a covered screen after the press', async () => {
  await asCustomer('ana@example.com');
  renderHook(useCart, withProviders);
  const [milk, bananas] = await getZarvoProducts([10001, 10004]);
  await wait(1);
  const [pressed, other] = [tile(bananas!), tile(milk!)];
  const covered = tile(bananas!, onCoveredScreen);

  act(() => void pressed.result.current.increment());
  expect(pressed.result.current).toMatchObject({ quantity: 1.6, normalizedQuantity: 4 });
  expect(covered.result.current.quantity).toBe(1.2);
  await wait(3000);
  expect(covered.result.current.quantity).toBe(1.6);
  expect(other.result.current).toMatchObject({ quantity: 2, note: 'The blue cap, please' });
  expect([pressed.drawn.mock.calls.length, other.drawn.mock.calls.length]).toEqual([2, 1]);
});

test('a special request finds its line by its text, and its id stays out of the cart', async () => {
  const world = await asCustomer('ana@example.com');
  renderHook(useCart, withProviders);
  await wait(1);
  const { result } = tile({ id: 10001, description: 'Fresh dill, if it looks good' });
  act(() => void result.current.increment());
  await wait(3000);
  expect(result.current.quantity).toBe(2);
  const { product } = world.requests.find(({ key }) => key === 'CART_ADD')!.body;
  expect(product).toMatchObject({ isCustomProduct: true, quantity: 1 });
  expect(product).not.toHaveProperty('id');
});

test('while an order is edited, its lines count and the gestures go to it', async () => {
  const world = await asCustomer('ana@example.com');
  renderHook(useCart, withProviders);
  const [milk] = await getZarvoProducts([10001]);
  const { result } = tile({ ...milk, purchaseLimit: 4 });
  const covered = tile(milk!, onCoveredScreen); // which may be about to show
  await wait(1);
  act(() => void store.dispatch(setContext('Order')));
  expect([result.current.quantity, covered.result.current.quantity]).toEqual([0, 0]);

  const order = await fetchOrder(100219);
  act(() => {
    store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } });
    store.dispatch(setOpenOrder(order.id));
  });
  expect(result.current.quantity).toBe(3);

  const heard: unknown[] = [];
  const stops = (
    ['ADD_TO_ORDER_REQUEST', 'UPDATE_OPEN_ORDER_PRODUCT', 'REMOVE_FROM_ORDER_REQUEST'] as const
  ).map((type) => subscribeToAction(type, (action) => heard.push(action)));
  act(() => void result.current.increment({ quantity: 5, note: 'Cold' }));
  act(() => void result.current.decrement());
  await wait(2000);
  stops.forEach((stop) => stop());
  expect(heard).toMatchObject([
    { type: 'ADD_TO_ORDER_REQUEST', payload: { product: { id: 10001 }, quantity: 1 } },
    { type: 'UPDATE_OPEN_ORDER_PRODUCT', payload: { product: { note: 'Cold' } } },
    { type: 'REMOVE_FROM_ORDER_REQUEST' },
  ]);
  expect(world.requests.filter(({ key }) => key.startsWith('CART_'))).toEqual([]);
});
