import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { getZarvoProducts } from '../../catalog/getZarvoProducts';
import { getCurrentRouteName } from '../../navigation/NavigationService';
import { store } from '../../state/store';
import { orderEdits } from '../orderEdits';
import { fetchOrder, setOpenOrder } from '../ordersActions';

const LAGER = 10017;
const [DELIVERY, PICKUP] = [100219, 100211];
const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);

/** Two presses on the plus of a lager, and a note. */
async function addLager(orderId: number) {
  const features = { allow_alcohol_pickup: false };
  const world = await openApp('ana@example.com', { customers: { 1001: { features } } });
  const [lager] = await getZarvoProducts([LAGER]);
  act(() => {
    store.dispatch(setOpenOrder(orderId));
    store.dispatch(fetchOrder(orderId));
  });
  await pass(1);
  const { addToOrder, addNoteToProduct } = orderEdits(orderId);
  const edit = async () => {
    act(() => {
      addToOrder(lager!);
      addToOrder(lager!);
      addNoteToProduct(lager!, 'Cold');
    });
    await pass(2);
  };
  await edit();
  const held = () =>
    world.orders[orderId]!.order_lines.filter(
      ({ requested_product }) => requested_product.id === LAGER,
    );
  return { edit, held };
}

test('alcohol comes into a placed order once its terms are accepted, and is not asked about again', async () => {
  const { edit, held } = await addLager(DELIVERY);
  expect(getCurrentRouteName()).toBe('AlcoholTerms');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(1);
  expect([getCurrentRouteName(), held()]).toEqual(['Home', []]);

  await edit();
  fireEvent.press(screen.getByRole('button', { name: 'Accept Terms' }));
  await pass(2);
  expect(getCurrentRouteName()).toBe('Home');
  expect(held()).toMatchObject([{ requested_qty: 2, notes: 'Cold' }]);
  await edit();
  expect(getCurrentRouteName()).toBe('Home');
  expect(held()).toMatchObject([{ requested_qty: 4 }]);
});

test('none comes into an order that is picked up', async () => {
  const { held } = await addLager(PICKUP);
  expect(alert.mock.lastCall![0]).toBe('Alcohol cannot be added');
  expect([getCurrentRouteName(), held()]).toEqual(['Home', []]);
});
