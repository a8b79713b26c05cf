/*
 * Tests the Home screen inside the whole app, which `openApp` starts against a simulated back end.
 * Faults change, slow down or fail single answers; `pass` then moves the time on by seconds, and
 * the tests look at the screen, the current route, the tracked events or the requests. A fault's
 * delay and the seconds passed belong together, so change them as a pair.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import type { Fault } from '../../dev/backend/faults';
import { HOUR, instantIn } from '../../dev/backend/instant';
import type { Patch } from '../../dev/backend/layOver';
import type { World } from '../../dev/backend/world';
import { requestsTo } from '../../test/asCustomer';
import { openApp } from '../../test/openApp';
import { pass } from '../../test/time';
import { tracked } from '../../test/tracked';
import { NavigationService, navigatorRef } from '../navigation/NavigationService';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { told } from '../platform/stand-ins/told';
import { subscribeToAction } from '../state/actionListeners';
import { store } from '../state/store';

// What scrolls has no native view here: the test moves the page's offset by hand.
const mockOffsets: { set: (offset: number) => void }[] = [];
// Jest lifts this call above the imports, and lets the factory use an outer variable only because
// its name starts with `mock`.
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
  // Each render adds its offset again, so the newest is at the end, where `scrollTo` takes it.
  useScrollOffset: (_: unknown, offset: (typeof mockOffsets)[0]) => mockOffsets.push(offset),
}));
async function scrollTo(offset: number) {
  act(() => mockOffsets.at(-1)!.set(offset));
  await pass(1);
}

const MEMBERSHIP = 'Get $50 off a year of same-day delivery.';
const NO_WINDOWS = /^No more delivery windows available/;
const answering = (match: Fault['match'], body: object): Fault => ({
  match,
  times: 0,
  status: 200,
  body,
});
/**
 * The page's own list comes first, the strip of quick links second.
 */
const lists = () => screen.UNSAFE_getAllByType(FlatList);
beforeEach(() => {
  told.analytics = [];
});

/**
 * Without a name the shelf's one category cannot become a link, which the last case below needs.
 */
const categories = (name?: string) => ({
  type: 'popular categories',
  name: 'Popular',
  items: [{ id: 12, name, image_url: '' }],
});
const named = (name: string) => ({ type: 'product', name, items: [] });
// Shelves from the server, names in the strip, rows left in the page. Only the first shelf of
// popular categories moves into the strip: with Dairy and Meat, Meat's shelf stays as the one row.
// The nameless category gives no link, yet its shelf leaves the page, so 0 remain. The name
// "deals" in small letters gives no "Deals" link.
test.each([
  [[named('deals')], ['Buy Again', 'Browse'], 1],
  [[categories('Dairy'), named('Deals')], ['Buy Again', 'Browse', 'Deals', 'Dairy'], 1],
  [[categories('Dairy'), categories('Meat')], ['Buy Again', 'Browse', 'Dairy'], 1],
  [[categories(undefined)], ['Buy Again', 'Browse'], 0],
])('the first popular categories become quick links (%#)', async (shelves, links, left) => {
  await openApp('dee@example.com', { faults: [answering('SHELVES_HOME', { shelves })] });
  const [page, strip] = lists();
  expect(strip!.props.data.map(({ name }: { name: string }) => name)).toEqual(links);
  expect(page!.props.data).toHaveLength(left);
});

test('the quick link "Deals" leads to all deals, not to the category that was open there', async () => {
  const shelves = [categories('Dairy'), named('Deals')];
  await openApp('dee@example.com', { faults: [answering('SHELVES_HOME', { shelves })] });
  const links: { name: string; action: () => void }[] = lists()[1]!.props.data;
  const params = { category_id: 7, category_name: 'Fruit' };
  // Leaves a category open inside the Deals tab; without this the link would have nothing to get
  // past, and the test would prove nothing.
  act(() => NavigationService.navigate('Deals', { screen: 'DealsCategoryScreen', params }));
  act(() => NavigationService.navigate('Home'));
  act(() => links.find(({ name }) => name === 'Deals')!.action());
  await pass(1);
  expect(navigatorRef.getCurrentRoute()!.name).toBe('Deals');
});

test('a quick link opens its category in the Shop tab, and says which one it was', async () => {
  await openApp('dee@example.com');
  fireEvent.press(screen.getByRole('button', { name: 'Produce' }));
  await pass(1);
  // The route carries the category's id as a number, the event below as a string, and
  // `toMatchObject` tells the two apart.
  expect(navigatorRef.getCurrentRoute()).toMatchObject({
    name: 'SearchScreen',
    params: { navigateBack: true, query: { category_id: 11, categoryLevel: 1 } },
  });
  expect(tracked('Quick Link Clicked')).toMatchObject([
    { location: 'home', index: 3, category_id: '11', quick_link_name: 'Produce' },
  ]);
});

test('the box in place of shelves that could not be loaded asks again for all that has not come', async () => {
  // Both faults are used up by the time of the press, so the second attempt gets the ordinary
  // answers.
  const faults: Fault[] = [
    { match: 'SHELVES_HOME', status: 500 },
    { match: 'BANNERS_FETCH', status: 500 },
  ];
  await openApp('dee@example.com', { faults });
  // A `getBy` query throws when nothing matches, so it is a check even without `expect`.
  screen.getByText(/^Est delivery: /);
  expect(screen.queryByText('Browse')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await pass(1);
  screen.getByText('Browse');
  // Comes from the banners, the other request that failed: one press has asked for both.
  screen.getByText('Storm delays today');
});

test('a coupon that a link has opened above Home has its text once the shelves are there', async () => {
  await openApp('dee@example.com', { faults: [{ match: 'SHELVES_HOME', delay_ms: 9000 }] });
  act(() => NavigationService.push('CouponClippingModal', { coupon_id: 'c-101' }));
  // Covers the whole delay of 9000 ms; the modal was opened while the shelves were still on their
  // way.
  await pass(9);
  screen.getByText(/^Save \$0\.75 on .* dish soap$/);
});

test('a banner that comes after the shelves counts as a row, and lets none be seen twice', async () => {
  const faults: Fault[] = [{ match: 'AVAILABLE_PROMOTIONS', times: 0, delay_ms: 5000 }];
  await openApp('dee@example.com', { faults });
  // Nothing is laid out in a test, so this calls the list's own callback as if the first `count`
  // rows were in view. Data and callback are read anew each time, since the banner changes both
  // the rows and their numbers.
  const see = (count: number) => {
    const { data, keyExtractor, onViewableItemsChanged } = lists()[0]!.props;
    const viewableItems = (data as object[])
      .slice(0, count)
      .map((item, index) => ({ item, index, key: keyExtractor(item, index), isViewable: true }));
    act(() => void onViewableItemsChanged({ viewableItems }));
  };
  see(1);
  // Long enough for the offer, which takes 5 seconds.
  await pass(12);
  screen.getByText('View terms');
  see(2);
  // Summer was seen at 2, before the banner came. The banner then moves every shelf down by one,
  // so Buy again is at 4 and not 3. Summer is in view both times but is tracked once.
  expect(tracked('Shelf Viewed')).toMatchObject([
    { shelf_name: 'Summer', shelf_index: 2, shelf_location: 'home' },
    { shelf_name: 'Buy again', shelf_index: 4 },
  ]);
  fireEvent.press(screen.getAllByRole('button', { name: 'View all' })[0]!);
  await pass(1);
  expect(tracked('Shelf View All Clicked')).toMatchObject([
    { shelf_name: 'Buy again', shelf_index: 4, shelf_location: 'home' },
  ]);
});

test('the membership banner wins over the offer for everybody, also when it is known later', async () => {
  await openApp('ana@example.com', { faults: [{ match: 'PPO_PASSES_PACKS', delay_ms: 5000 }] });
  // "View terms" is the button of the offer's banner. It must be absent during the wait as well,
  // or the offer would show first and then be replaced.
  expect(screen.queryByText('View terms')).toBeNull();
  await pass(5);
  expect(screen.queryByText('View terms')).toBeNull();
  fireEvent.press(screen.getByText(MEMBERSHIP));
  await pass(1);
  expect(navigatorRef.getCurrentRoute()).toMatchObject({
    name: 'PpoPacksActionSheetOrModal',
    params: { initialState: 'Buy', shouldDefaultUnlimitedPlan: true },
  });
});

test('the membership banner has a guest register first, and names the way on in words', async () => {
  await openApp('ana@example.com');
  // The customer stays logged in but now has a `secret`, which is what makes the app treat them as
  // a guest.
  act(() => void store.dispatch({ type: 'UPDATE_USER', payload: { secret: 'of a guest' } }));
  expect(screen.queryByText(/^Est delivery/)).toBeNull();
  fireEvent.press(screen.getByText(MEMBERSHIP));
  await pass(1);
  // The screen that was asked for travels along as `nextScreen` with its parameters, to be opened
  // after registration.
  expect(navigatorRef.getCurrentRoute()).toMatchObject({
    name: 'RegistrationActionSheetOrModal',
    params: {
      nextScreen: 'PpoPacksActionSheetOrModal',
      otherParams: { initialState: 'Buy', gatedSuccessButtonText: 'Larko Plenara' },
    },
  });
});

// Only an answer that has come and holds no window proves that none is left. While it is slow or
// has failed, Home shows neither a window nor the message.
test.each<[string, Fault, boolean]>([
  ['an answer without a window', answering('DELIVERY_WINDOWS', { time_slots: [] }), true],
  ['a slow answer', { match: 'DELIVERY_WINDOWS', times: 0, delay_ms: 9000 }, false],
  ['a failure', { match: 'DELIVERY_WINDOWS', times: 0, status: 500 }, false],
])('that no window is left is said and tracked after %s: %#', async (_, fault, isSaid) => {
  await openApp('dee@example.com', { faults: [fault] });
  expect(screen.queryByText(/^Est delivery/)).toBeNull();
  // The flag becomes a count, 1 or 0, for both the message and its event.
  expect(screen.queryAllByText(NO_WINDOWS)).toHaveLength(Number(isSaid));
  expect(tracked('Message Viewed')).toHaveLength(Number(isSaid));
});

test('a window without a date costs Home its line, and nothing else', async () => {
  // Silences one call of each; a second error would reach the real function.
  jest.spyOn(console, 'error').mockImplementationOnce(NOOP);
  jest.spyOn(crashReporter, 'notify').mockImplementationOnce(NOOP);
  // Has times but no `date`, the field that the line cannot do without.
  const slot = { time_slot_id: 1, available: true, start: '3pm', end: '4pm' };
  await openApp('dee@example.com', {
    faults: [answering('DELIVERY_WINDOWS', { time_slots: [slot] })],
  });
  expect(screen.queryByText(/^Est delivery/)).toBeNull();
  screen.getByText('Browse');
});

test('a device whose clock is hours ahead names the next window, too, also while it is asked for again', async () => {
  // Start and end both lie hours back, which is how a window still to come looks to a clock that
  // runs ahead.
  const times = { start_time: instantIn(-6 * HOUR), end_time: instantIn(-5 * HOUR) };
  const slot = { time_slot_id: 1, date: '01/15/2027', available: true, ...times };
  const world = await openApp('dee@example.com', {
    faults: [answering('DELIVERY_WINDOWS', { time_slots: [slot] })],
  });
  screen.getByText(/^Est delivery: /);

  // Slowed down only after the first answer has been drawn, so the next request is still open when
  // the line is checked.
  world.faults[0]!.delay_ms = 9000;
  fireEvent.press(screen.getByLabelText('Add 1 Avocado to Cart', { includeHiddenElements: true }));
  await pass(3);
  // Makes sure that the second request has really gone out; otherwise the line below would stay
  // for no reason.
  expect(requestsTo(world, 'DELIVERY_WINDOWS')).toHaveLength(2);
  screen.getByText(/^Est delivery: /);
});

test('the window line stays while a new line in the cart asks for it again', async () => {
  const world = await openApp('dee@example.com');
  // Added after the start, so it delays the second request and not the first.
  world.faults.push({ match: 'DELIVERY_WINDOWS', delay_ms: 9000 });
  fireEvent.press(screen.getByLabelText('Add 1 Avocado to Cart', { includeHiddenElements: true }));
  await pass(3);
  expect(requestsTo(world, 'DELIVERY_WINDOWS')).toHaveLength(2);
  screen.getByText(/^Est delivery: /);
});

test('on the way back to Home, a window is asked for again that could not be had, or is over', async () => {
  jest.setSystemTime(Date.UTC(2030, 2, 5, 8));
  const fault: Fault = { match: 'DELIVERY_WINDOWS', status: 503 };
  // This zone is 14 hours ahead of UTC. The 08:00 UTC above is 22:00 there on the same day, while
  // the 12:00 UTC set further down is already 02:00 of the next day but one.
  const places = { '78701': { timezone: 'Pacific/Kiritimati' } };
  const world = await openApp('dee@example.com', { faults: [fault], places });
  // Leaves Home for another tab and returns, then counts the window lines.
  const comeBack = async () => {
    for (const tab of ['Orders', 'Home'] as const) {
      act(() => NavigationService.navigate(tab));
      await pass(1);
    }
    return screen.queryAllByText(/^Est delivery: /).length;
  };
  // The request at the start failed with 503, so this line can only come from a new one.
  expect(await comeBack()).toBe(1);

  jest.setSystemTime(Date.UTC(2030, 2, 6, 12)); // the 7th there
  // The delay outlasts the way back, so the 0 below shows that a window which is over is not drawn
  // while its successor is awaited.
  world.faults.push({ match: 'DELIVERY_WINDOWS', times: 0, delay_ms: 3000 });
  expect(await comeBack()).toBe(0);
  await pass(3);
  screen.getByText(/^Est delivery: Today, /);
});

test('a cart that cannot be read is not asked for again and again', async () => {
  const world = await openApp('dee@example.com', {
    faults: [{ match: 'CART', times: 0, status: 500 }],
  });
  // How often the start asks does not matter here, only that the number stops growing.
  const asked = requestsTo(world, 'CART').length;
  await pass(3);
  expect(requestsTo(world, 'CART')).toHaveLength(asked);
});

/**
 * These change Cleo's record or the answer about her plan, each in one point, so each case shows a
 * single reason for no toast.
 */
const EXEMPT = { customers: { 1003: { exempt: true } } };
const MEMBER = { customers: { 1003: { subscription: { id: 1 } } } };
const UNKNOWN = { faults: [{ match: 'MEMBERSHIP_SUBSCRIPTION' as const, times: 0, status: 500 }] };
test.each<[string, string, Patch<World> | undefined, object[]]>([
  ['without orders', 'cleo', undefined, [{ isPPOMembershipUpgradeNewUser: true }]],
  ['without orders who is exempt', 'cleo', EXEMPT, []],
  ['without orders who has a plan', 'cleo', MEMBER, []],
  ['without orders whose plan is unknown', 'cleo', UNKNOWN, []],
  [
    'with orders, in the experiment',
    'quinn',
    undefined,
    [{ isPPOMembershipUpgradeReturningUser: true }],
  ],
  ['with orders, outside it', 'dee', undefined, []],
])('the upgrade toast for a scrolling customer %s', async (_, name, part, toasts) => {
  await openApp(`${name}@example.com`, part);
  act(() => NavigationService.navigate('Home')); // past whatever the start has asked
  const raised: object[] = [];
  // Subscribed only now, so toasts raised by the start are not counted.
  const stop = subscribeToAction('SHOW_TOAST', ({ payload }) => raised.push(payload.toastProps));
  await scrollTo(100);
  // Exactly 100 is not yet far enough; 101 is.
  expect(raised).toEqual([]);
  // Passes the mark, returns to the top and passes it again: one toast is expected for both.
  for (const offset of [101, 0, 300]) await scrollTo(offset);
  stop();
  expect(raised).toMatchObject(toasts);
});
