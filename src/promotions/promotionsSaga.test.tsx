/*
 * Plays whole customer journeys through the opened app: carts change, answers come late or fail,
 * and the store, the toasts and the screens are checked. Each test assigns its own `world`, which
 * the helpers then use, so `openApp` has to come first. Time moves by `pass`, and faults have to
 * be pushed before the request that they are to hit. Toasts appear one after another, which is why
 * closing one reveals the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { World } from '../../dev/backend/world';
import { changeToStore, requestsTo } from '../../test/asCustomer';
import { openApp } from '../../test/openApp';
import { pass } from '../../test/time';
import { addToCart, removeFromCart } from '../cart/cartMutations';
import { getZarvoProducts } from '../catalog/getZarvoProducts';
import { hideToast } from '../components/toast/toastActions';
import { getCurrentRouteName, NavigationService } from '../navigation/NavigationService';
import type { OrderRecord } from '../orders/OrderRecord';
import { told } from '../platform/stand-ins/told';
import type { AppAction } from '../state/AppAction';
import { store } from '../state/store';
import {
  fetchPromoProgress,
  openPromoProductsActionSheet,
  showCartQualifiesForPromoToast,
  updateTabIndicatorIfNeeded,
} from './promotionsActions';
import { getPromoProducts, getPromotions, getShowTabIndicator } from './promotionsSelectors';

/**
 * The amounts expected below follow from the prices: milk is $3.50, flakes are $4.20 and granola
 * is $5.50.
 */
const [MILK, FLAKES, GRANOLA] = [10001, 10019, 10020];
const QUALIFIES = 'Your cart qualifies for a $5 credit';

let world: World;
const dispatch = (action: AppAction) => act(() => void store.dispatch(action));
const promotions = () => getPromotions(store.getState());
const ids = () => promotions().map(({ promotion_id }) => promotion_id);
const delayNextAnswer = (seconds: number) =>
  world.faults.push({ match: 'AVAILABLE_PROMOTIONS', delay_ms: seconds * 1000 });

/** Two seconds later the cart has been read. */
async function change(id: number, quantity: number) {
  // The sign of `quantity` picks adding or removing, and the step itself gets a positive number.
  // The step is not awaited, since its work goes on while `pass` moves the time.
  const [product] = await getZarvoProducts([id]);
  const step = quantity > 0 ? addToCart : removeFromCart;
  act(() => void step({ product: product!, quantity: Math.abs(quantity) }));
  await pass(2);
}
/**
 * The second that passes gives a waiting toast time to appear.
 */
async function closeToast() {
  dispatch(hideToast());
  await pass(1);
}
async function openCart() {
  act(() => NavigationService.navigate('Cart'));
  await pass(1);
}

test('another store starts without offers, and a late answer of the former one is dropped', async () => {
  world = await openApp('dee@example.com');
  for (const key of ['AVAILABLE_PROMOTIONS', 'COUPONS_CALCULATE'] as const)
    expect(requestsTo(world, key)).toHaveLength(1); // the cart that was read meanwhile changes neither
  const order_context = { store_id: '1', metro_id: '71', store_location_id: '101' };
  expect(requestsTo(world, 'AVAILABLE_PROMOTIONS')[0]!.body.context).toEqual({ order_context });
  const shown = () => [getShowTabIndicator(store.getState()), ids()];
  expect(shown()).toEqual([true, [304, 305, 306]]); // without the invitation to refer friends
  // The refresh starts in the first store and is answered after 3 seconds, when the second one is
  // already in use. The 4 seconds below reach past that answer, which must leave the list empty.
  delayNextAnswer(3);
  dispatch(fetchPromoProgress());
  await changeToStore(2);
  expect(shown()).toEqual([false, []]);
  await pass(4);
  expect(shown()).toEqual([false, []]);

  // This store has no offers, so a changed cart must not cause another request for them.
  const asked = requestsTo(world, 'AVAILABLE_PROMOTIONS').length;
  await change(MILK, 1);
  expect(requestsTo(world, 'AVAILABLE_PROMOTIONS')).toHaveLength(asked);
  await changeToStore(1);
  await pass(1);
  expect(shown()).toEqual([true, [304, 305, 306]]);
});

test('the dot of the deals tab goes with a press, and stays away', async () => {
  world = await openApp('dee@example.com');
  expect(getShowTabIndicator(store.getState())).toBe(true);
  dispatch(updateTabIndicatorIfNeeded());
  await pass(1);
  expect(getShowTabIndicator(store.getState())).toBe(false);
  // The refresh brings offers that were already seen, so it must not light the dot again.
  dispatch(fetchPromoProgress());
  await pass(1);
  expect(getShowTabIndicator(store.getState())).toBe(false);
});

test('an offer is there again once the order that has used it is cancelled', async () => {
  world = await openApp('ana@example.com');
  const ana = world.customers[1001]!;
  // The backend is changed by hand, here and below, so the store learns of it only by asking
  // again. The second time it is the cancelled order that has to cause this.
  ana.used_promotions = [301];
  dispatch(fetchPromoProgress());
  await pass(1);
  expect(ids()).not.toContain(301);
  ana.used_promotions = [];
  const order = { id: 5, status: 'cancelled' } as OrderRecord;
  dispatch({ type: 'ORDER_CANCEL_SUCCESS', payload: { order } });
  await pass(1);
  expect(ids()).toContain(301);
});

test('offers that could not be had come as soon as the server answers', async () => {
  // The server refuses for 4 seconds. Nothing is dispatched in the 6 seconds that follow, so the
  // offers can come only from a retry of the app's own.
  world = await openApp('dee@example.com', {
    faults: [{ match: 'AVAILABLE_PROMOTIONS', for_ms: 4000, status: 503 }],
  });
  expect(ids()).toEqual([]);
  await pass(6);
  expect(ids()).toEqual([304, 305, 306]);
});

test('a cart that is read during a slow fetch does not wait for it, and is not undone by it', async () => {
  world = await openApp('dee@example.com');
  const progress = () => promotions()[1]!.thresholds![0]!.progress;
  await change(FLAKES, 1);
  const before = progress();
  // The answer to the second change is held for 7 seconds and knows of two packs at most. The
  // third change must show three at once, and the late answer, which arrives during the last wait,
  // must not take the progress back.
  world.faults.push({ match: 'AVAILABLE_PROMOTIONS', answer_delay_ms: 7000 });
  await change(FLAKES, 1);
  expect(progress()).toBe(before);
  await change(FLAKES, 1);
  expect(progress()).toBeCloseTo(3 * before);
  await pass(6);
  expect(progress()).toBeCloseTo(3 * before);
});

test('the discount is told once it is near, though an answer comes between that lacks the change', async () => {
  world = await openApp('ana@example.com'); // $25 of $50
  // $25 and three milks make $35.50, still $14.50 short of the $50, which is too far for a toast.
  await change(MILK, 3);
  expect(screen.queryByText(/^Spend \$\d+ more to get/)).toBeNull();

  // The slow cart lets the refresh be answered before the two milks are in it. That answer must
  // not use up the toast: $42.50 is reached afterwards, and the $7.50 left is shown as $8.
  world.faults.push({ match: 'CART_ADD', delay_ms: 3000 });
  await change(MILK, 2);
  dispatch(fetchPromoProgress());
  await pass(3);
  screen.getByText('Spend $8 more to get $10 off'); // $7.50
  // Three more milks make $53, past the $50.
  await change(MILK, 3);
  screen.getByText('-$10 applied at checkout');

  await closeToast();
  // At $46 the discount is near again, but a cart that shrinks raises no toast.
  await change(MILK, -2);
  expect(store.getState().toast.visible).toBe(false);
});

test('no toast is lost when one change brings the discount near and moves two offers', async () => {
  world = await openApp('ana@example.com'); // $25 of $50
  await change(MILK, 1);
  // Three granolas cost $16.50 and lift the order from $28.50 to $45. They also count towards both
  // offers: $8.50 is left of $25, and $3.50 of $20.
  await change(GRANOLA, 3);
  screen.getByText('Spend $5 more to get $10 off');
  await closeToast();
  screen.getByText('Spend $8.50 for a $5 credit');
  await closeToast();
  screen.getByText('$3.50 more for $4 off');
});

test('a product of two offers tells of both, but of none behind one that was complete already', async () => {
  world = await openApp('dee@example.com');
  // One granola leaves $19.50 of $25 and $14.50 of $20, so two toasts queue up.
  await change(GRANOLA, 1);
  screen.getByText('Spend $19.50 for a $5 credit');
  await closeToast();
  screen.getByText('$14.50 more for $4 off');

  // A screen reader's action on the toast must lead to the offer, just as a press would.
  fireEvent(screen.getByText('Tap to see eligible items'), 'accessibilityAction', {
    nativeEvent: { actionName: 'navigateToPromo' },
  });
  await pass(1);
  expect(getCurrentRouteName()).toBe('SearchScreen');
  screen.getByText('Spend $14.50 more for $4 off at\ncheckout');
  // Only the last two events with a location are compared, so earlier views do not matter.
  const events = told.analytics!.filter(([, name]) => String(name).startsWith('Promotion '));
  expect(
    events.filter(([, , sent]) => 'promotion_location' in Object(sent)).slice(-2),
  ).toMatchObject([
    ['track', 'Promotion Viewed', { promotion_location: 'home', category_id: 4002 }],
    ['track', 'Promotion Clicked', { promotion_location: 'home', category_id: 4002 }],
  ]);

  // $5.50 and five flakes at $4.20 make $26.50, which completes the $25.
  await change(FLAKES, 5);
  screen.getByText('You qualify for a $5 credit!');
  screen.getByText('Credit applied on next order');
  await closeToast();
  // This moves the $20 offer too, but the credit was complete before the change, so neither offer
  // is told of.
  await change(GRANOLA, 1);
  expect(store.getState().toast.visible).toBe(false);
});

test('the cart tells of its credit once for each amount, and again after a pause of the app', async () => {
  world = await openApp('dee@example.com');
  // Six flakes make $25.20 and earn the credit.
  await change(FLAKES, 6);
  await closeToast();
  await openCart();
  // While the products of an offer cover the cart, its toast has to wait; it comes once they are
  // closed.
  dispatch(openPromoProductsActionSheet(promotions()[1]!));
  await pass(2);
  expect(screen.queryByText(QUALIFIES)).toBeNull();

  act(() => NavigationService.pop());
  await pass(2);
  screen.getByText(QUALIFIES);
  await closeToast();
  // The cart is read again, but the credit is still $5, so it is not repeated.
  await change(MILK, 1);
  await pass(2);
  expect(screen.queryByText(QUALIFIES)).toBeNull();

  // Resuming forgets the amount told last, which makes the same $5 news again.
  dispatch({ type: 'APP_RESUME' });
  await pass(2);
  screen.getByText(QUALIFIES);
  // Five flakes are $21, so the credit is gone and its toast with it.
  await change(FLAKES, -1);
  await pass(2);
  expect(screen.queryByText(QUALIFIES)).toBeNull();
});

test('the credit waits for slow offers, and is told again in the cart of a store that the customer is back at', async () => {
  world = await openApp('dee@example.com');
  await openCart();
  world.faults.push({ match: 'AVAILABLE_PROMOTIONS', times: 0, delay_ms: 4000 });
  await change(FLAKES, 6);
  await pass(4);
  await closeToast(); // that of the progress
  screen.getByText(QUALIFIES);
  await closeToast();

  // Going to the other store and back forgets the amount, so the unchanged $5 is told once more.
  for (const id of [2, 1]) await changeToStore(id);
  dispatch(showCartQualifiesForPromoToast());
  await pass(6);
  screen.getByText(QUALIFIES);
});

test('a credit that is lost takes its toast back, and is told when it returns if nobody saw it', async () => {
  world = await openApp('dee@example.com');
  await openCart();
  await change(FLAKES, 6);
  await pass(2); // its toast waits behind that of the progress
  // The credit is lost while its toast is still in the queue. It must be removed there, or it
  // would appear as soon as the first one closes.
  await change(FLAKES, -1);
  await pass(2);
  await closeToast();
  await pass(1);
  expect(screen.queryByText(QUALIFIES)).toBeNull();

  // Nobody has seen the $5, so it must not count as told.
  await change(FLAKES, 1);
  await pass(2);
  await closeToast();
  screen.getByText(QUALIFIES);
});

test('a late answer raises no toast over the products of an offer', async () => {
  world = await openApp('dee@example.com');
  await openCart();
  // The answer arrives when the products are already open. The heading has to follow it, $25 less
  // $4.20 being $20.80, but no toast may cover the screen.
  delayNextAnswer(3);
  await change(FLAKES, 1);
  dispatch(openPromoProductsActionSheet(promotions()[1]!));
  await pass(4);
  screen.getByRole('heading', { name: 'Spend $20.80 for a $5 credit' });
  expect(store.getState().toast.visible).toBe(false);
});

test('an offer shows its own products only, and a failure can be tried again', async () => {
  world = await openApp('dee@example.com');
  await openCart();
  const [, breakfast, snacks] = promotions();
  const names = () => getPromoProducts(store.getState()).map(({ name }) => name);
  dispatch(openPromoProductsActionSheet(breakfast!));
  await pass(1);
  expect(names()).toContain('Corn flakes');

  // The first search is slow and the second fails. The late products of the breakfast offer must
  // not fill the list of the snacks offer, which stays empty until the retry.
  world.faults.push({ match: 'SEARCH', delay_ms: 2000 }, { match: 'SEARCH', status: 500 });
  for (const promotion of [breakfast!, snacks!]) {
    act(() => NavigationService.pop());
    dispatch(openPromoProductsActionSheet(promotion));
  }
  await pass(3);
  expect(names()).toEqual([]);
  fireEvent.press(screen.getByRole('button', { name: /retry|try again/i }));
  await pass(1);
  expect(names()).toContain('Chips');

  await change(GRANOLA, 1);
  screen.getByRole('heading', { name: '$14.50 more for $4 off' });
  expect(store.getState().toast.visible).toBe(false);
});
