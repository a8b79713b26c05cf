/*
 * Runs the prompts of the opening app against a simulated back end and the real navigator, and
 * reads from the current route which one came up. A test signs a customer in, then `start`
 * launches the run and dispatches the answers it waits for. A prompt lasts until its screen is
 * closed, so a run can still be pending when a test ends; signing out afterwards stops it from
 * going on. The store is shared by the tests, which is another reason for that sign-out.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import type { World } from '../../dev/backend/world';
import { startWorld } from '../../test/backEnd';
import { phone } from '../../test/phoneNotifications';
import { withProviders } from '../../test/withProviders';
import { AppStack } from '../app/AppStack';
import { NavigationService, navigatorRef } from '../navigation/NavigationService';
import type { OrderRecord } from '../orders/OrderRecord';
import { linkService } from '../platform/stand-ins/linkService';
import type { PromotionRecord } from '../products/PromotionRecord';
import { subscribeToAction } from '../state/actionListeners';
import type { AppAction } from '../state/AppAction';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { login, logOut } from '../user/userActions';
import { StartUpService } from './StartUpService';

let world: World;
/**
 * Timers are faked. The async variant also lets promises settle between them, which requests and
 * prompts need.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const dispatch = (action: AppAction) => act(() => void store.dispatch(action));
const shown = () => navigatorRef.getCurrentRoute()!;
async function close() {
  act(() => NavigationService.pop());
  await settle();
}

async function signIn(name: string) {
  dispatch(login({ email: `${name}@example.com`, password: 'basket1' }));
  await waitFor(() => expect(store.getState().user.id).toBeDefined());
  await settle();
}
/** The signed-in app has opened, and its first answers are there. */
async function start(
  loaded: { order?: OrderRecord; promotions?: Partial<PromotionRecord>[] } = {},
) {
  // Not awaited: the run waits for the actions dispatched below, and then for a screen to be
  // closed. It must start first, or it would miss those actions.
  void StartUpService.showModalsAndActionSheets();
  const { order, promotions = [] } = loaded;
  dispatch({ type: 'FETCH_ORDERS_SUCCESS', payload: { orders: [] } });
  dispatch({ type: 'FETCH_LAST_ORDER_SUCCESS', payload: { order } });
  dispatch({
    type: 'FETCH_AVAILABLE_PROMOTIONS_SUCCESS',
    payload: promotions as PromotionRecord[],
  });
  await settle();
}

beforeEach(async () => {
  world = startWorld();
  await persistor.restored;
  // The container gets the ref that `NavigationService` exports, so the service and `shown` work
  // on this navigator.
  render(
    <NavigationContainer ref={navigatorRef}>
      <AppStack />
    </NavigationContainer>,
    withProviders,
  );
  await settle();
});
afterEach(async () => {
  // The soft prompt test takes the permission away. Left so, the prompt could get in ahead of the
  // offers in later tests.
  phone.isAllowed = true;
  dispatch(logOut());
  await settle();
});

const OFFER = { promotion_id: 1, type: 'next-order-discount', audience: 'targeted' };

const delivered = { id: 5, status: 'delivered', tippable: true };
// `OrderDiscountModal` stands for "nothing asked": the run passed over the order and reached the
// offer. An order that was rated but not tipped is also passed over, so a rating settles the
// question of the tip too.
test.each([
  ['a tip', delivered, 'ShopperOrderTip'],
  ['a rating, once tipped', { ...delivered, has_tipped: true }, 'OrderRating'],
  [
    'nothing, once tipped and too old to be rated',
    { ...delivered, has_tipped: true, shopper_rating: { rating: null, rateable: false } },
    'OrderDiscountModal',
  ],
  ['nothing, once rated', { ...delivered, shopper_rating: { rating: 4 } }, 'OrderDiscountModal'],
  ['nothing, while it is on its way', { ...delivered, status: 'shopping' }, 'OrderDiscountModal'],
])('before any offer, the last order is asked for %s', async (_, order, name) => {
  await signIn('cleo'); // to whom no store is new
  await start({ order, promotions: [OFFER] });
  expect(shown().name).toBe(name);
});

// The same order would bring up the tip on a tab in front. Here the run ends before its first
// prompt.
test.each(['Cart', 'SearchScreen'] as const)(
  'whoever is in "%s" when the last order arrives is asked for nothing',
  async (name) => {
    await signIn('cleo');
    act(() => NavigationService.navigate(name, {} as never));
    await settle();
    await start({ order: delivered as OrderRecord });
    // The current route is the innermost one, so going to `Cart` shows up as `ShoppingCart`.
    expect(shown().name).toBe(name === 'Cart' ? 'ShoppingCart' : name);
  },
);

test('whoever has followed a link is asked for nothing while its page is on its way', async () => {
  await signIn('cleo');
  // Longer than one `settle`: the product is still on its way when the order and the offer arrive.
  // The second `settle` brings the time to 2000 ms, and the page opens.
  world.faults.push({ match: 'ZARVO_PRODUCTS', delay_ms: 1500 });
  const params = { '+clicked_branch_link': true, action: 'goToPDP', product_id: '10002' };
  act(() => linkService.open({ params }));
  await start({ promotions: [OFFER] });
  await settle();
  expect(shown().name).toBe('ProductDetails');
});

test('each targeted offer is shown once, the one that ends first comes first', async () => {
  const offer = (promotion_id: number, type: string, valid_through?: string) => ({
    promotion_id,
    type,
    audience: 'targeted',
    valid_through,
  });
  // Expected order is 3, 2, 1: the end in January 2030, then the one in February, then the offer
  // without an end. Offers 4 and 5 end sooner but never appear, one for its type and the other
  // because its audience is not targeted.
  const promotions = [
    offer(1, 'delivery-fee-member'),
    offer(2, 'delivery-fee-non-member', '2030-02-02T00:00:00Z'),
    offer(3, 'next-order-discount', '2030-01-01T00:00:00Z'),
    offer(4, 'spend_get', '2029-01-01T00:00:00Z'),
    { ...offer(5, 'next-order-discount', '2029-01-01T00:00:00Z'), audience: 'global' },
  ];
  await signIn('cleo');
  const seen = [];
  // Each round is another opening of the app with the same offers. What was shown must be
  // remembered between rounds, so the fourth finds nothing left.
  for (let run = 0; run < 4; run++) {
    await start({ promotions });
    const { name, params } = shown();
    seen.push([name, (params as { promotion?: PromotionRecord })?.promotion?.promotion_id]);
    // On `Home` no modal has come up, so there is nothing to close.
    if (name !== 'Home') await close();
  }
  expect(seen).toEqual([
    ['OrderDiscountModal', 3],
    ['FreeDeliveryModal', 2],
    ['FreeDeliveryModal', 1],
    ['Home', undefined],
  ]);
});

test('new stores are told once, and not to new customers', async () => {
  await signIn('nell'); // in whose town eight have opened
  await start();
  expect(shown().name).toBe('StoreDiscoveryModal');
  expect((shown().params as { stores: unknown[] }).stores).toHaveLength(8);
  await close();
  await start();
  expect(shown().name).toBe('Home');
  // Changes customers within the test, so that the empty result for the next one cannot come from
  // the memory of the first.
  dispatch(logOut());
  await settle();

  await signIn('cleo');
  await start();
  expect(shown().name).toBe('Home');
});

test('a guest in the lead-generation promotion is offered an account', async () => {
  await signIn('rosa');
  dispatch({ type: 'UPDATE_USER', payload: { secret: 'of a guest' } });
  await start();
  // New stores are told before the account is offered. Closing that modal lets the same run go on
  // to the registration; if none is shown, the loop does nothing.
  while (shown().name === 'StoreDiscoveryModal') await close();
  expect(shown()).toMatchObject({
    name: 'RegistrationActionSheetOrModal',
    params: { isLeadGenPromo: true },
  });
});

// Today is set to 2 March 2030. From 1 January that is 30 + 28 + 2 = 60 days, which is enough to
// ask again; from 2 January it is 59. The dates are written with the month first.
test.each([
  ['who was never asked', {}, true],
  ['who declined 60 days ago', { pushPermissionsAttemptedDate: '01/01/2030' }, true],
  ['who declined 59 days ago', { pushPermissionsAttemptedDate: '01/02/2030' }, false],
  ['who refused the system’s question', { declinedHardPrompt: true }, false],
])('the soft prompt for a customer %s: %j', async (_, permissions, isAsked) => {
  await signIn('cleo');
  phone.isAllowed = false;
  jest.setSystemTime(new Date(2030, 2, 2, 12));
  // True only in the rows with a date, so in the last row the refusal of the system's question
  // must be what prevents the prompt.
  const pushPermissionsAttempted = 'pushPermissionsAttemptedDate' in permissions;
  dispatch({
    type: 'UPDATE_USER',
    payload: { permissions: { pushPermissionsAttempted, ...permissions } },
  });
  let asked = false;
  const stop = subscribeToAction('SHOW_SOFT_PROMPT_ACTION_SHEET', ({ payload }) => {
    asked = true;
    // The prompt ends only when its sheet is closed. Without this call the awaited `act` below
    // would not finish.
    payload.onClose();
  });
  await act(StartUpService.showSoftPromptIfNeeded);
  stop();
  expect(asked).toBe(isAsked);
});

test('prompts that still waited at a sign-out do not join those of the next customer', async () => {
  await signIn('ana');
  // This run is still waiting for the orders when its customer leaves. The answers in `start` wake
  // it together with the new run, but it finds another session and ends.
  void StartUpService.showModalsAndActionSheets();
  dispatch(logOut());
  await signIn('cleo');
  await start({ promotions: [OFFER] });
  expect(shown().name).toBe('OrderDiscountModal');
  await close();
  // A leftover run could have put up a second prompt once the offer was closed.
  expect(shown().name).toBe('Home');
});
