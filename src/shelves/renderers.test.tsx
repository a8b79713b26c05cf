/*
 * Renders shelves through PebwinShelf and checks what a press opens, which events go out and in
 * what order, and which cards a list holds. Navigation is replaced by one mock, while the store is
 * the app's own and is filled by dispatching actions. Visibility is reported by calling the list's
 * handler directly. The last test measures the card width hook by itself.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Dimensions, FlatList } from 'react-native';
import { startWorld } from '../../test/backEnd';
import { showScreen } from '../../test/showScreen';
import { showScreens } from '../../test/showScreens';
import { pass } from '../../test/time';
import { Analytics } from '../analytics/Analytics';
import type { ShelfMetadata } from '../catalog/ShelfRecord';
import { NavigationService } from '../navigation/NavigationService';
import { told } from '../platform/stand-ins/told';
import { PROMOTIONS, USER } from '../state/actionTypes';
import { store } from '../state/store';
import { PebwinShelf } from './PebwinShelf';
import { usePromoWidthStyle } from './usePromoWidthStyle';

/**
 * Push and navigate share this mock, so the expectations tell which screen was opened but not by
 * which of the two.
 */
const opened = jest.fn();
jest.spyOn(NavigationService, 'push').mockImplementation(opened);
jest.spyOn(NavigationService, 'navigate').mockImplementation(opened);
// The mock, the store and the event log outlive a test, so calls, user and events are reset before
// each.
beforeEach(() => {
  opened.mockClear();
  store.dispatch({ type: USER.UPDATE_USER, payload: { secret: '' } });
  told.analytics = [];
});

/**
 * The index of 4 is there to be recognised: an event that carries it took its place from this
 * wrapper.
 */
const show = (type: string, items: object[], metadata?: ShelfMetadata, location = 'home') =>
  showScreen(
    <Analytics shelf_location={location} shelf_index={4}>
      <PebwinShelf shelf={{ type, name: 'Shelf', items, metadata }} />
    </Analytics>,
  );
/**
 * Labels come first and the first match wins; visible text is the fallback. With neither,
 * getByText throws, so a press also proves that the control exists.
 */
const press = async (text: string | RegExp) => {
  fireEvent.press(screen.queryAllByLabelText(text)[0] ?? screen.getByText(text));
  await pass(1);
};
/**
 * Throws unless exactly one FlatList is on the screen.
 */
const row = () => screen.UNSAFE_getByType(FlatList).props;
/**
 * Declares every item visible at once, with the keys the list itself would give, since nothing is
 * scrolled here.
 */
const seeAll = () => {
  const viewableItems = (row().data as object[]).map((item, index) => {
    return { item, index, key: row().keyExtractor(item, index), isViewable: true };
  });
  act(() => void row().onViewableItemsChanged({ viewableItems }));
};
/**
 * An entry of the log has the event's name second and its properties third.
 */
const events = () => told.analytics!.map(([, name]) => name);
const sent = (event: string) =>
  told.analytics!.filter(([, name]) => name === event).map(([, , properties]) => properties);

const image_url = 'https://pictures.test/a.png';
const banner = { tag_line: 'Summer', image_url };
const link = { id: 7, name: 'Fruit', image_url };
/**
 * The ids differ on purpose: 1 for the promotion, 9 for its params and 42 for its category, so an
 * expected value shows which one was used. The progress of 0.9 must not surface in the test of the
 * cart's progress.
 */
const promotion = {
  id: 1,
  promotion_id: 1,
  type: 'next-order-discount',
  display_name: 'Tacos',
  promotion_params: { id: 9, category_id: 42, images: [] },
  thresholds: [{ progress: 0.9, effect: 750 }],
};
const product = { product_id: 1, name: 'Milk', product_type: 'normal' };
const home = { design_type: 'home_page', link_text: 'Go', category_id: 42 };
const promo = (id: number, name: string) => ({
  promotion_category_id: id,
  promotion_category_name: name,
});
const [VIEW_ALL, CLICKED] = ['Shelf View All Clicked', 'Promotion Clicked'];

// The columns are shelf type, its one item, metadata, the control to press, the expected part of
// the query, and the events in order. The two hero_categories rows differ in the metadata's
// category: with it the press leads to 42, without it to the item's own 7.
test.each<[string, object, ShelfMetadata, string | RegExp, object, string[]]>([
  [
    'hero_image',
    banner,
    { ...home, link_type: 'promotional_category' },
    'Go',
    promo(42, 'Summer'),
    ['Link Viewed', 'Link Clicked'],
  ],
  [
    'hero_categories',
    link,
    { image_url, category_id: 42, name: 'Farm' },
    /Press to view all/,
    promo(42, 'Farm'),
    [VIEW_ALL, CLICKED],
  ],
  [
    'hero_categories',
    link,
    { image_url },
    'Fruit',
    { ...promo(7, 'Fruit'), category_id: 7 },
    [CLICKED, 'Shelf Category Clicked'],
  ],
  [
    'hero_products',
    product,
    { ...banner, id: 5, category_id: 42 },
    'View all',
    promo(5, 'Summer'),
    [VIEW_ALL, CLICKED],
  ],
  ['large promotions', promotion, {}, 'Tacos', promo(42, 'Tacos'), [CLICKED]],
  ['jumbo_promos', promotion, {}, 'Tacos.', promo(42, 'Tacos'), [VIEW_ALL, CLICKED]],
  ['jumbo_promos', promotion, {}, 'View all', promo(42, 'Tacos'), [CLICKED]],
  ['brands', link, {}, 'Fruit', promo(7, 'Fruit'), ['Shelf Category Clicked']],
])(
  '%s opens its products and tells of it (%#)',
  async (type, item, metadata, control, query, names) => {
    await show(type, [item], metadata);
    await press(control);
    // Compares the whole list of calls, so a press that opened a second screen would fail.
    expect(opened.mock.calls).toEqual([
      ['SearchScreen', { query: expect.objectContaining(query) }],
    ]);
    // Exact as well: a missing, extra or reordered event fails.
    expect(events()).toEqual(names);
  },
);

test('the press on a brand names the landing page that it lies on', async () => {
  const Page = () => <PebwinShelf shelf={{ type: 'brands', name: 'Brands', items: [link] }} />;
  // The slug is read from the route's parameters, so the shelf has to lie on a screen of that
  // name.
  await showScreens({ SeasonalLandingPage: () => Page }, { landingPageSlug: 'summer' });
  await press('Fruit');
  expect(sent('Shelf Category Clicked')).toMatchObject([{ promotion_name: 'summer' }]);
});

test('a banner whose category cannot be looked up opens it without a name', async () => {
  // Taken down before the banner is drawn, so a lookup fails whether it starts at mounting or at
  // the press.
  startWorld().isDown = true;
  await show('hero_image', [banner], { ...home, link_type: 'category' });
  await press('Go');
  expect(opened.mock.calls).toMatchObject([
    ['SearchScreen', { query: { category_id: 42, category_name: undefined } }],
  ]);
});

// The lottery offer is of no known type. It would still leave an invitation on the screen if that
// were added before the check for an empty shelf.
test.each([
  ['hero_image', { tag_line: 'Summer' }],
  ['hero_categories', link],
  ['hero_products', product],
  ['campaign_promos', { ...promotion, type: 'lottery' }],
])('%s with nothing to show draws nothing and says nothing', async (type, item) => {
  await show(type, [item]);
  expect(screen.queryByText(/./)).toBeNull();
  expect(events()).toEqual([]);
});

// Two products give two product views but one promotion view, which has a shelf index of 1 and not
// the wrapper's 4.
test('a hero counts as one promotion, however many of its products are seen', async () => {
  await show('hero_products', [product, { ...product, product_id: 2 }], { image_url });
  seeAll();
  expect(sent('Shelf Product Viewed')).toHaveLength(2);
  expect(sent('Promotion Viewed')).toMatchObject([{ shelf_index: 1, creative: image_url }]);
});

// The columns are shelf type, location, the user's secret and the expected keys in order. The same
// promotion is keyed 9, by its params, on small and large shelves, and 1, by promotion_id, in the
// cart.
test.each([
  [
    'small promotions',
    'home',
    undefined,
    ['dietary-preferences-small-promo', 'visa-small-promo', '9'],
  ],
  ['small promotions', 'home', 'guest', ['visa-small-promo', '9']],
  ['small promotions', 'seasonal', undefined, ['visa-small-promo', '9']],
  ['large promotions', 'home', undefined, ['9']],
  ['cart promotions', 'cart', undefined, ['1']],
])("the app's own cards on %s at %s (%s)", async (type, location, secret, keys) => {
  // Both features are on in every row, so a card that is absent is kept out by the type, the
  // location or the user.
  const features = { frontend_dietary_preferences_home_banner: true, frontend_visa_offer: true };
  store.dispatch({
    type: USER.USER_FETCH_SUCCESS,
    payload: { user: { features, secret } as never },
  });
  await show(type, [promotion], {}, location);
  expect(row().data.map(row().keyExtractor)).toEqual(keys);
  seeAll();
  // The server's promotion comes last: after two of the app's cards its index is 2, and alone it
  // is 0.
  expect(sent('Promotion Viewed').at(-1)).toMatchObject({
    promotion_location: location,
    shelf_index: 4,
    grid_index: keys.length - 1,
  });
  // Only the row with three cards sends a link view.
  expect(sent('Link Viewed')).toHaveLength(keys.length === 3 ? 1 : 0);
});

// The first carousel gains an invitation at its end, the second keeps the one it was given in
// first place, and the stack gets none.
test.each([
  ['carousel', [promotion], ['next-order-discount', 'referral']],
  ['carousel', [{ type: 'referral' }, promotion], ['referral', 'next-order-discount']],
  ['stack', [promotion], ['next-order-discount']],
])('offers in a %s (%#) invite friends once, or not at all', async (design_type, items, kinds) => {
  await show('campaign_promos', items, { design_type });
  seeAll();
  expect(sent('Promotion Viewed')).toMatchObject(
    kinds.map((view_scope_title) => ({ view_scope_title })),
  );
});

// Without a live promotion the card falls back to zero progress and speaks none. At 1 both texts
// are replaced, and the effect of 750 is divided by 100 to read $7.50.
test.each([
  [undefined, 'Promotion. Tacos.'],
  [0.5, 'Promotion. progress 50%. Tacos.'],
  [
    1,
    'Promotion. progress 100%. -$7.50 applied at checkout. Your order qualifies for a $7.50 discount.',
  ],
])("a discount shows the cart's progress (%s), never the shelf's", async (progress, words) => {
  // Also what the terms must receive: the live thresholds, or a progress of 0 when the store has
  // no such promotion.
  const thresholds = [{ progress: progress ?? 0, effect: 750 }];
  const payload = (progress ? [{ ...promotion, thresholds }] : []) as never;
  store.dispatch({ type: PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS, payload });
  await show('campaign_promos', [promotion]);
  // The full label is matched, so this press checks the wording and its order too.
  await press(`${words} Press to view promotion terms.`);
  expect(opened.mock.calls).toMatchObject([
    ['TermsActionSheetOrModal', { promotion: { thresholds } }],
  ]);
  expect(events()).toEqual([CLICKED]);
});

// Each row has a window width and the four card widths in the order of `kinds` below. At 375 a
// single promo takes 337.5, small or not; at 428 the two differ.
test.each([
  [320, [300, 300, 300, 300]],
  [375, [315, 300, 337.5, 337.5]],
  [428, [355, 321, 375, 355]],
  [768, [355, 375, 375, 355]],
])('cards in a window of %s are %j wide', (width, widths) => {
  // Read before the mock is set, so that all but the width stays real.
  const window = Dimensions.get('window');
  const spy = jest.spyOn(Dimensions, 'get').mockReturnValue({ ...window, width });
  const kinds = [
    { isSmallPromo: true },
    {},
    { isSinglePromo: true },
    { isSmallPromo: true, isSinglePromo: true },
  ];
  const measured = kinds.map(
    (kind) => renderHook(() => usePromoWidthStyle(kind)).result.current.width,
  );
  // Restored ahead of the expectation: a failure there would otherwise leave the false width to
  // later tests.
  spy.mockRestore();
  expect(measured).toEqual(widths);
});
