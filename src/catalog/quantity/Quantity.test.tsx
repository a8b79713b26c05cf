/*
 * Drives the quantity control as a signed-in customer and checks its labels, the requests, the
 * tracked events and the ad beacon. Each test signs in first, then calls show, which draws the
 * control and empties the recorded events, so what drawing itself tracked does not count. A short
 * wait follows each press; the long ones give cart requests time to go out before they are looked
 * at.
 */
import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { asCustomer, requestsTo } from '../../../test/asCustomer';
import { showScreen } from '../../../test/showScreen';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { Analytics } from '../../analytics/Analytics';
import { CriteoService } from '../../analytics/CriteoService';
import { useCart } from '../../cart/useCart';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { fetchOrder } from '../../orders/fetchOrder';
import { addToOrder, setOpenOrder } from '../../orders/ordersActions';
import { told } from '../../platform/stand-ins/told';
import { setContext } from '../../shopping/contextActions';
import { store } from '../../state/store';
import { getZarvoProducts } from '../getZarvoProducts';
import { Quantity } from './Quantity';

const [MILK, EGGS, ICE_CREAM] = [10001, 10009, 10010];
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Keeps the names of tracked events and drops what else was recorded.
 */
const events = () => told.analytics!.flatMap(([kind, name]) => (kind === 'track' ? name : []));
/**
 * Relies on the icon of the button that removes being the first one drawn.
 */
const showsBin = () => screen.UNSAFE_getAllByType(Icon)[0]!.props.name === ICONS.TRASH;
async function press(name: string) {
  fireEvent.press(button(name));
  await wait(60);
}

/** Every product is sponsored here, and the record claims a quantity that the cart does not hold. */
async function show(id: number, props: Partial<ComponentProps<typeof Quantity>> = {}) {
  const [record] = await getZarvoProducts([id]);
  const product = { ...record!, quantity: 7, beacons: { onClickBeacon: 'https://ads.test/click' } };
  renderHook(useCart, withProviders);
  await showScreen(
    <Analytics source="Search" destination="Cart">
      <Quantity product={product} {...props} />
    </Analytics>,
  );
  told.analytics = [];
  // Spying again on the same method gives the same spy, so calls from an earlier test are cleared.
  // The empty implementation keeps a beacon from being sent.
  return jest.spyOn(CriteoService, 'sendBeacon').mockClear().mockImplementation();
}

test('every quick press counts, and only the first sends the beacon', async () => {
  const world = await asCustomer('dee@example.com');
  const sendBeacon = await show(MILK);
  await press('Add to cart');
  for (let n = 0; n < 3; n++) await press('Add one to Cart');
  await press('Remove one from Cart');
  await wait(2000);

  // One from the first press, three more, and one taken away make 3, on the label as in the
  // customer's cart.
  expect(screen.getByLabelText('3 products in Cart')).toHaveTextContent('3 in cart');
  expect(world.customers[1004]!.carts?.[101]).toMatchObject([{ product_id: MILK, qty: 3 }]);
  expect(sendBeacon.mock.calls).toEqual([['https://ads.test/click']]);
  // The events 0 to 3 are the four additions, so this takes the last of them and the removal after
  // it.
  expect(events().slice(3, 5)).toEqual([
    'Search Product Added To Cart',
    'Search Product Removed From Cart',
  ]);
});

test('steps of two stop at a limit of three, and the bin shows at one step or less', async () => {
  await asCustomer('dee@example.com');
  const sendBeacon = await show(EGGS, { disableCriteo: true });
  await press('Add to cart');
  // The first press adds one step, which is 2, so the bin shows. Another step would make 4 and
  // stops at the limit of 3, above one step, so the bin goes.
  expect(showsBin()).toBe(true);
  await press('Add one to Cart');
  expect(screen.getByLabelText('3 products in Cart')).toBeTruthy();
  expect(button('Product limit reached.')).toBeDisabled();
  expect(showsBin()).toBe(false);
  await press('Remove one from Cart');
  // No beacon is sent in spite of the presses, since disableCriteo is set.
  expect([showsBin(), sendBeacon.mock.calls]).toEqual([true, []]);
  await press('Remove one from Cart');
  expect(button('Add to cart')).toBeTruthy();
});

// The last entry is the list of events expected. A press while a choice is missing is still
// tracked, though it sends no request.
test.each([
  ['a choice is missing', MILK, true, ['Search Product Added To Cart']],
  ['it is out of stock', ICE_CREAM, false, []],
])('nothing is added while %s', async (_, id, disabled, tracked) => {
  const world = await asCustomer('dee@example.com');
  const onPressDisabled = jest.fn();
  await show(id, { disabled, onPressDisabled });
  await press('Add to cart');
  await wait(2000);
  expect([requestsTo(world, 'CART_ADD'), events()]).toEqual([[], tracked]);
  // The number of events doubles as the number of calls: one for the missing choice, none for the
  // product out of stock.
  expect(onPressDisabled).toHaveBeenCalledTimes(tracked.length);
});

test('while an order is edited it shows and steps the line of that order, not the cart', async () => {
  const world = await asCustomer('ana@example.com');
  // The order is loaded, opened and made the context before the control is drawn, so its first
  // draw already shows the order's line.
  store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order: await fetchOrder(100219) } });
  store.dispatch(setOpenOrder(100219));
  store.dispatch(setContext('Order'));
  await show(MILK);
  expect(screen.getByLabelText('3 products in Order')).toHaveTextContent('3 in order');
  // Set after drawing, so the first call it records comes from the press. The spy calls through,
  // and the store still changes.
  const dispatch = jest.spyOn(store, 'dispatch');
  await press('Add one to Order');
  await wait(2000);
  expect(dispatch.mock.calls[0]).toEqual([addToOrder(expect.objectContaining({ id: MILK }), 1)]);
  // Checked after the long wait, as a request to the cart would not go out at once.
  expect(requestsTo(world, 'CART_ADD')).toEqual([]);
});
