import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Fault } from '../../dev/backend/faults';
import { HOUR, instantIn } from '../../dev/backend/instant';
import type { World } from '../../dev/backend/world';
import { openApp } from '../../test/openApp';
import { NavigationService, navigatorRef } from '../navigation/NavigationService';
import { linkService } from '../platform/stand-ins/linkService';
import { told } from '../platform/stand-ins/told';
import type { AppAction } from '../state/AppAction';
import { store } from '../state/store';
import { addAnonymousUserSecret } from '../user/userActions';
import { initializeDeepLinking, logoutDeepLinking, resolveDeepLink } from './deepLinkingActions';

let world: World;
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const dispatch = (action: AppAction) => act(() => void store.dispatch(action));
const press = async (params: object) => {
  act(() => linkService.open({ params: { '+clicked_branch_link': true, ...params } }));
  await settle();
};
/** The open screen, and what it was opened with. */
const shown = () => navigatorRef.getCurrentRoute()!;
const shownAt = (name: string, params?: object) => ({ name, ...(params && { params }) });

async function linkToOrderNotYetListed(delay_ms = 1500) {
  world.orders[5] = { ...world.orders[100219]!, id: 5 };
  // The link asks for the list, and so does the tab that it opens.
  world.faults.push({ match: 'FETCH_ORDERS', delay_ms, times: 2 });
  await press({ action: 'goToOrderDetails', order_id: '5' });
}

beforeEach(async () => {
  world = await openApp('ana@example.com');
  world.requests.length = 0;
});

const REGISTRATION = 'RegistrationActionSheetOrModal';
const search = (params: object) => ({ query: { page: 1, usedSearchBar: false, ...params } });

test.each([
  [{ action: 'goToOrders', modal: 'account' }, 'Orders', undefined],
  [{ modal: 'account', path: 'goToOrders' }, 'Account', undefined],
  [{ path: 'favorites' }, 'MyItemsScreen', { initialTab: 'Favorites' }],
  [{ action: 'plans' }, 'PpoPacksActionSheetOrModal', { initialState: 'View' }],
  [{ action: 'deals', categoryId: '7' }, 'Deals', undefined],
  [
    { action: 'deals', categoryId: '7', category_name: 'Fruit' },
    'DealsCategoryScreen',
    { category_id: 7, category_name: 'Fruit' },
  ],
  [{ action: 'searchProducts', categoryId: '177' }, 'SearchScreen', search({ active_deals: true })],
  [
    { action: 'searchProducts', categoryId: 42 },
    'SearchScreen',
    search({ category_id: 42, categoryLevel: 0 }),
  ],
  [{ action: 'goToSearch' }, 'SearchScreen', search({ query: '' })],
  [
    { action: 'goToSearchQuery', store_id: '1', query: 365, featured: 'false', unknown: 'x' },
    'SearchScreen',
    search({ query: '365', featured: false }),
  ],
  [
    { action: 'goToLandingPage', landingPageSlug: 'summer', landingPageType: 'seasonal' },
    'SeasonalLandingPage',
    { landingPageSlug: 'summer', landingPageType: 'seasonal' },
  ],
])('the link %j opens %s', async (params, name, routeParams) => {
  await press(params);
  expect(shown()).toMatchObject(shownAt(name, routeParams));
});

test.each([
  { action: 'reschedule_order', order_id: '../../customers/1' },
  { action: 'goToPDP', product_id: '5', store_id: '2?x=1' },
  { action: 'goToClipCouponModal' },
  { action: 'constructor' },
  { action: 'goToEverywhere' },
  { action: 'account', '+clicked_branch_link': false },
])('the link %j does nothing', async (params) => {
  await press(params);
  expect(shown().name).toBe('Home');
  expect(world.requests).toEqual([]);
});

test.each([
  ['account', REGISTRATION, { nextScreen: 'Account' }],
  [
    'loyaltyPrograms',
    REGISTRATION,
    { nextScreen: 'Account', otherParams: { screen: 'LoyaltyPrograms' } },
  ],
  [
    'plans',
    REGISTRATION,
    { nextScreen: 'PpoPacksActionSheetOrModal', otherParams: { initialState: 'Buy' } },
  ],
  ['savingsSummary', 'Deals', undefined],
])('the link %s leads a guest to %s', async (action, name, params) => {
  dispatch(addAnonymousUserSecret('of a guest'));
  await press({ action });
  expect(shown()).toMatchObject(shownAt(name, params));
});

test('a page of another store opens after a yes to the change', async () => {
  await press({ action: 'goToCart', store_id: '2' });
  expect(shown()).toMatchObject(shownAt('ChangeStoreModal', { storeInfo: { id: 2 } }));
  screen.getByText('View this page on Corner Foods');
  world.faults.push({ match: 'GROCERY_STORE', delay_ms: 1500 });
  fireEvent.press(screen.getByRole('button', { name: 'Go to Corner Foods' }));
  await settle();
  expect(shown().name).toBe('ChangeStoreModal');
  await settle();
  expect(shown().name).toBe('ShoppingCart');
  expect(store.getState().groceryStore.store_id).toBe(2);
});

test('of two links that lead to other stores, the last one asks', async () => {
  world.faults.push({ match: 'STORES_AND_PICKUPS', delay_ms: 1500 });
  await press({ action: 'goToCart', store_id: '2' });
  await press({ action: 'goToFavorites', store_id: '3' });
  await settle();
  expect(shown()).toMatchObject(shownAt('ChangeStoreModal', { storeInfo: { id: 3 } }));
  act(() => NavigationService.pop());
  expect(shown().name).toBe('Home');
});

test.each<[Fault['match'], object]>([
  ['STORES_AND_PICKUPS', { action: 'goToCart', store_id: '2' }],
  ['ZARVO_PRODUCTS', { action: 'goToPDP', product_id: '10002' }],
  ['MEMBERSHIP_SUBSCRIPTION', { action: 'plans' }],
  ['STORES_AND_PICKUPS', { action: 'goToStoreDiscovery', store_id: '12' }],
])(
  'while %s is slow, the customer has gone on, and the link %j leaves them there',
  async (match, link) => {
    world.faults.push({ match, delay_ms: 1500 });
    await press(link);
    act(() => NavigationService.navigate('SavingsSummary'));
    await settle();
    await settle();
    expect(shown().name).toBe('SavingsSummary');
  },
);

test('a link to a product waits until the addresses tell where a pickup customer shops', async () => {
  world = await openApp('max@example.com', {
    faults: [{ match: 'CUSTOMER_FETCH_ADDRESSES GET', drop: true }],
  });
  await press({ action: 'goToPDP', product_id: '10002' });
  await settle();
  expect(shown().name).toBe('ProductDetails');
});

test('a link to the passes shows those that are known while the server cannot tell', async () => {
  world.faults.push({ match: 'PPO_PASSES_BALANCE', status: 500, times: 0 });
  await press({ action: 'plans' });
  expect(shown()).toMatchObject(shownAt('PpoPacksActionSheetOrModal', { initialState: 'View' }));
});

test('a link to an order waits for the orders, and stays with them when it is not theirs', async () => {
  await linkToOrderNotYetListed();
  expect(shown().name).toBe('Orders');
  await settle();
  expect(shown()).toMatchObject(shownAt('OrderDetails', { orderId: 5 }));

  await press({ action: 'goToOrderDetails', order_id: '6' });
  expect(shown().name).toBe('Orders');
});

test.each(['landingPage', 'goToLandingPage'])(
  'what the link %s offers goes into the cart, though an order was being edited',
  async (action) => {
    await press({ action: 'goToOrderDetails', order_id: '100219' });
    expect(store.getState().context.context).toBe('Order');
    await press({ action, landingPageSlug: 'summer', landingPageType: 'seasonal' });
    expect(shown().name).toBe('SeasonalLandingPage');
    expect(store.getState().context.context).toBe('Cart');
  },
);

test('an order that was put off can be put off again from a link, and the next one from another, until it is shopped', async () => {
  world.orders[100217]!.reschedulable_by_end_time = instantIn(HOUR);
  const canSubmit = async (order_id: string) => {
    await press({ action: 'reschedule_order', order_id });
    expect(shown()).toMatchObject(shownAt('OrderReschedule', { order: { id: Number(order_id) } }));
    await settle();
    return !screen.queryByRole('button', { name: 'Select delivery window', disabled: true });
  };
  expect(await canSubmit('100218')).toBe(false);
  fireEvent.press(screen.getAllByRole('radio')[0]!);
  screen.getByRole('button', { name: 'Select delivery window', disabled: false });
  expect(await canSubmit('100217')).toBe(false);

  world.orders[100217]!.status = 'claimed';
  await press({ action: 'reschedule_order', order_id: '100217' });
  expect(shown()).toMatchObject(shownAt('Order', { orderId: 100217 }));
});

test.each([
  [
    'https://www.larko.example/shop/landing-page/seasonal/summer',
    'SeasonalLandingPage',
    { landingPageSlug: 'summer', landingPageType: 'seasonal' },
  ],
  ['http://a/search/brand/Ben%20%26%20Co', 'SearchScreen', search({ brands: ['Ben & Co'] })],
  ['larko://search?query=milk&brands=a', 'SearchScreen', search({ query: 'milk', brands: ['a'] })],
  ['/search?brands=a&brands=b', 'SearchScreen', search({ brands: ['a', 'b'] })],
  [
    '/shop?category_id=424242&category_name=Fruit',
    'SearchScreen',
    search({ category_id: 424242, category_name: 'Fruit' }),
  ],
  ['/search/brand/%E0%A4%A', 'Home', undefined],
  ['/search?category_id=1e3', 'Home', undefined],
])('the address %s opens %s', async (uri, name, params) => {
  dispatch(resolveDeepLink(uri));
  await settle();
  expect(shown()).toMatchObject(shownAt(name, params));
});

test('an address leads from one landing page to another', async () => {
  for (const slug of ['summer', 'grill']) {
    dispatch(resolveDeepLink(`/shop/landing-page/seasonal/${slug}`));
    await settle();
  }
  expect(shown().params).toMatchObject({ landingPageSlug: 'grill' });
});

test('a failure of the deep-link service is reported, unless it was only out of reach', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(NOOP);
  told.crashReporter = [];
  const params = { '+clicked_branch_link': true, action: 'account' };
  act(() => linkService.open({ params, error: 'REQUEST to Branch server timed out (-111)' }));
  expect(told.crashReporter).toEqual([]);
  act(() => linkService.open({ params, error: 'Invalid key' }));
  expect(told.crashReporter.map(([, what]) => what)).toEqual([
    'Branch Error',
    new Error('Invalid key'),
  ]);
  await settle();
  expect(shown().name).toBe('Home');
  report.mockRestore();
});

test('the app’s own addresses lead on where the deep-link service does not work', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(NOOP);
  dispatch(logoutDeepLinking());
  jest.spyOn(linkService, 'subscribe').mockImplementationOnce(() => {
    throw new Error('No key');
  });
  dispatch(initializeDeepLinking());
  dispatch(resolveDeepLink('/search?query=milk'));
  await settle();
  expect(shown().name).toBe('SearchScreen');
  expect(report).toHaveBeenCalledTimes(1);
  report.mockRestore();
});

test.each(['/confirm', '/'])('the unknown address %s is reported without its secrets', (path) => {
  const report = jest.spyOn(console, 'error').mockImplementation(NOOP);
  dispatch(resolveDeepLink(`https://secret@www.larko.example${path}?token=secret`));
  expect(shown().name).toBe('Home');
  expect(told.crashReporter!.at(-1)).toEqual([
    'notify',
    new Error('Deep link not resolved'),
    expect.objectContaining({ deepLinkParams: { host: 'www.larko.example', path } }),
  ]);
  report.mockRestore();
});

test('a link pressed while nobody is signed in waits for the next customer, one that was under way does not', async () => {
  await linkToOrderNotYetListed(2500);
  dispatch(logoutDeepLinking());
  await press({ action: 'account' });
  expect(shown().name).toBe('Orders');

  dispatch(initializeDeepLinking());
  await settle();
  expect(store.getState().orders.orders[5]).toBeDefined();
  expect(shown().name).toBe('Account');
});
