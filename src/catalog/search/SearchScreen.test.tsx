/*
 * Drives the search screen through navigation against a simulated backend, and checks what is
 * drawn, which route is on top, which requests went out and what was tracked. `openSearch` signs a
 * customer in, shows the screens and pushes the one under test; the other helpers then act on the
 * mounted screens or read from them. The steps of a test share the backend's world, the navigator
 * and the record of tracking, so their order matters. The waits give requests and timers time to
 * end before the next look.
 */
import { StackActions } from '@react-navigation/native';
import { act, configure, fireEvent, screen } from '@testing-library/react-native';
import type { Patch } from '../../../dev/backend/layOver';
import type { World } from '../../../dev/backend/world';
import { asCustomer, changeToStore, requestsTo } from '../../../test/asCustomer';
import { countNamed } from '../../../test/countNamed';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { tracked } from '../../../test/tracked';
import { CriteoService } from '../../analytics/CriteoService';
import { NavigationService, navigatorRef } from '../../navigation/NavigationService';
import type { SearchFilterParams, SearchParams } from '../../navigation/routes';
import { QUERIES } from '../../net/QUERIES';
import { reloadQueries } from '../../net/reloadQueries';
import { told } from '../../platform/stand-ins/told';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { SmallPromoProgressCard } from '../../promotions/SmallPromoProgressCard';
import { store } from '../../state/store';
import { queryBuilder } from '../queryBuilder';
import { SearchScreen } from './SearchScreen';

// A phone's screen reader gets a tile's label alone; these tests press its plus.
configure({ defaultIncludeHiddenElements: true });

const [WHOLE_MILK, OAT_MILK] = [10001, 10002];
const MILK = queryBuilder().setTerm('milk').value();
/**
 * Fills routes that just have to lie on top. For the filter sheet the tests read the params off
 * its route instead of pressing anything in it.
 */
const Nothing = () => null;

async function openSearch(
  params: SearchParams,
  {
    who = 'dee',
    route = 'SearchScreen',
    part,
  }: { who?: string; route?: 'SearchScreen' | 'SavingsSearch'; part?: Patch<World> } = {},
) {
  const world = await asCustomer(`${who}@example.com`, part);
  await showScreens({
    Account: () => Nothing,
    SearchFilterActionSheet: () => Nothing,
    SearchScreen: () => SearchScreen,
    SavingsSearch: () => SearchScreen,
  });
  // Drops what signing in has reported. It has to come before the push, or the reports of the
  // screen under test would be lost as well.
  told.analytics = [];
  act(() => NavigationService.push(route, params));
  await wait(200);
  return world;
}
async function press(name: string | RegExp) {
  // Screens below the top one can stay mounted with the same labels. The last match belongs to the
  // top one.
  fireEvent.press(screen.getAllByLabelText(name).at(-1)!);
  await wait(500);
}
/**
 * One field for each mounted search screen, the lowest first: `[0]` is the first screen's,
 * `.at(-1)` the top one's.
 */
const fields = () => screen.getAllByLabelText('Search');
async function submit(term: string) {
  fireEvent.changeText(fields().at(-1)!, term);
  fireEvent(fields().at(-1)!, 'submitEditing');
  await wait(200);
}
const route = () => navigatorRef.getCurrentRoute()!;
/**
 * An empty array when no shelf is drawn, since `queryAll` does not throw.
 */
const revealed = () =>
  screen.queryAllByLabelText(/^Search .* category$/).map(({ props }) => props.accessibilityLabel);

test('a screen for typing runs its first search in place, and opens another like itself for the next', async () => {
  const query = queryBuilder().setActiveDeals(true).setFeatured(false).value();
  const world = await openSearch(
    { query, startingNewSearch: true, emptyStateType: 'savings' },
    { route: 'SavingsSearch' },
  );
  // The key tells a screen from another one of the same name. It outlasts the first search and
  // "Cancel", whereas the second search leaves two fields mounted.
  const { key } = route();
  screen.getByTestId('search-results-skeleton');
  // With `startingNewSearch` nothing is asked before a term is submitted.
  expect(requestsTo(world, 'SEARCH')).toEqual([]);

  await submit('xyzzy');
  expect(route().key).toBe(key);
  screen.getByText('Nothing came up for deals on “xyzzy” at this store today.');

  // "Cancel" puts back the term that the results belong to: "plu" gives way to "xyzzy".
  fireEvent(fields()[0]!, 'focus', { nativeEvent: {} });
  fireEvent.changeText(fields()[0]!, 'plu');
  await press('Cancel');
  expect([route().key, fields()[0]!.props.value]).toEqual([key, 'xyzzy']);

  await submit('plugh');
  expect(route().name).toBe('SavingsSearch');
  // The filters of the query go along, but neither `startingNewSearch` nor `emptyStateType` does.
  // That is why the general empty page follows here and not the one for deals.
  expect(route().params).toEqual({ query: { ...query, query: 'plugh', usedSearchBar: true } });
  screen.getByText(/^Sorry, no results were found for\s+"plugh"$/);
  expect(fields().map(({ props }) => props.value)).toEqual(['xyzzy', 'plugh']);
});

test('where only deals were searched in vain, one press searches everything', async () => {
  const world = await openSearch({ query: queryBuilder().setActiveDeals(true).value() });
  // The spaces around the term are gone both in the title and in the request below.
  await submit(' cereal ');
  screen.getByText(/^Sorry, no results were found for\s+"cereal"$/);
  screen.getByText('Only deals were searched.');
  expect(requestsTo(world, 'SHELVES_EMPTY_SEARCH')).toMatchObject([{ query: { query: 'cereal' } }]);
  fireEvent.press(screen.getByText('Search all items'));
  await wait(500);
  screen.getByText('1 item');
});

test('who picks up waits for the addresses, which say where, and is not told meanwhile that there is nothing', async () => {
  // The addresses take 3000 ms. After the 200 of `openSearch` the skeleton must still be there,
  // not the empty page. The last 200 are for the search, which cannot start before the addresses
  // are in.
  const faults = [{ match: 'CUSTOMER_FETCH_ADDRESSES' as const, delay_ms: 3000 }];
  await openSearch({ query: MILK }, { who: 'max', part: { faults } });
  screen.getByTestId('search-results-skeleton');
  await wait(3000);
  await wait(200);
  screen.getByText('“milk”');
});

test('"Cancel" leaves a screen for typing that has not searched yet', async () => {
  await openSearch({ query: queryBuilder().value(), startingNewSearch: true });
  fireEvent(fields()[0]!, 'focus', { nativeEvent: {} });
  // There are no results whose term could be put back, so "Cancel" closes the screen instead.
  await press('Cancel');
  expect(route().name).not.toBe('SearchScreen');
});

test('whoever filters before typing anything finds everything behind the filters', async () => {
  await openSearch({ query: queryBuilder().value(), startingNewSearch: true });
  await press('0 filters active.');
  // The sheet goes without having called `setQuery`; coming back from it is enough to start the
  // search without a term.
  act(() => NavigationService.pop());
  await wait(200);
  screen.getByText(`${countNamed(/./)} items`);
});

test('the field names what its results belong to, and a text counts as given up once', async () => {
  const world = await openSearch({ query: MILK });
  const type = async (text: string) => {
    fireEvent(fields()[0]!, 'focus', { nativeEvent: {} });
    await wait(50);
    fireEvent.changeText(fields()[0]!, text);
    await wait(50);
  };
  await type('bread');
  await press('Cancel');
  expect(fields()[0]!.props.value).toBe('milk');
  await type('eggs');
  fireEvent(fields()[0]!, 'submitEditing');
  await wait(200);
  expect(fields().map(({ props }) => props.value)).toEqual(['milk', 'eggs']);
  const givenUp = requestsTo(world, 'AUTOCOMPLETE_ABANDONMENT').map(({ body }) => body.fragment);
  // One entry for each time a text leaves the field: "milk" for "bread", "bread" at "Cancel",
  // which brings "milk" back, then "milk" for "eggs", and "eggs" at the submit.
  expect(givenUp).toEqual(['milk', 'bread', 'milk', 'eggs']);
});

test('a chip narrows the search on a screen of its own, which knows the category before', async () => {
  const dairy = queryBuilder().setCategory({ id: 12, name: 'Dairy', level: 1 });
  await openSearch({ query: dairy.value() });
  await press('Cheese filter');
  const cheese = dairy.setCategory({ id: 1202, name: 'Cheese', level: 2 });
  expect(route().params).toEqual({ query: cheese.value(), prevCategory: 'Dairy' });
});

test('a new term drops category and brands', async () => {
  const query = queryBuilder()
    .setCategory({ id: 1201, name: 'Milk', level: 2 })
    .toggleBrand('Meadow');
  await openSearch({ query: query.value() });
  await submit('cereal');
  // The expected query starts from an empty builder, so a category or brand that was carried over
  // would fail here.
  expect(route().params).toEqual({ query: queryBuilder().setTerm('cereal').value(true) });
  screen.getByText('1 item');
});

test('under other screens a search stays as it was last seen, asks for nothing and reports nothing', async () => {
  const world = await openSearch({ query: MILK });
  const searches = () => requestsTo(world, 'SEARCH').map(({ body }) => body);
  // Rows 0 and 1 are headers. Row 2 holds two tiles, Whole milk and Oat milk.
  see(2);
  act(() => NavigationService.push('Account'));
  await wait(100);
  // Row 4 holds two further products. The screen is covered now, so they must not be reported:
  // `viewedIds` stays at the pair from row 2 and reaches 4 only after the return.
  see(2, 4);
  // On a visible screen this reload and the change of store would each be a reason to search
  // again. Here the count of searches stays at 1.
  await act(() => reloadQueries([QUERIES.SEARCH]));
  await changeToStore(2);
  act(() => NavigationService.push('Account'));
  await wait(1000);
  expect(screen.queryByText('“milk”')).toBeNull(); // two screens above it, it is not drawn
  expect([viewedIds(), searches().length]).toEqual([[WHOLE_MILK, OAT_MILK], 1]);

  // The store is put back before the return, so the second search comes from the reload that was
  // still due, not from the store.
  await changeToStore(1);
  act(() => navigatorRef.dispatch(StackActions.pop(2)));
  await wait(1000);
  screen.getByText('“milk”');
  expect(viewedIds()).toHaveLength(4);
  // What was read anew is no search of the customer's.
  expect([tracked('Product Searched').length, searches().length]).toEqual([1, 2]);

  act(() => NavigationService.push('Account'));
  await changeToStore(2);
  act(() => NavigationService.pop());
  await wait(1000);
  // The first 1 is the opening and the second the late reload. The 2 goes out once the screen is
  // on top again in the other store.
  expect(searches().map(({ store_id }) => store_id)).toEqual([1, 1, 2]);
});

test('a query that a link gives to an open screen replaces the one that the sheet had made', async () => {
  await openSearch({ query: MILK });
  await press('0 filters active.');
  // Does what the sheet would do: `setQuery` in its params changes the query of the search screen
  // below while the sheet is still open.
  act(() => (route().params as SearchFilterParams).setQuery({ ...MILK, brands: ['Meadow'] }));
  await wait(100);
  screen.getByText('“milk”: Meadow');

  // The link's query must win over the one set through the sheet, so the new title has no "Meadow"
  // in it.
  act(() => NavigationService.navigate('SearchScreen', { query: { ...MILK, query: 'cereal' } }));
  await wait(100);
  screen.getByText('“cereal”');
  expect(fields()[0]!.props.value).toBe('cereal');
});

test.each([
  [
    'a link brings others',
    () => NavigationService.navigate('SearchScreen', { query: { ...MILK, query: 'cereal' } }),
  ],
  ['the customer goes to another store', () => changeToStore(2)],
])('"Often bought with" goes with its results when %s', async (_, leave) => {
  await openSearch({ query: MILK });
  await press('Add 1 Whole milk to Cart');
  // Without this check the empty list at the end would prove nothing.
  expect(revealed()).toHaveLength(3);
  // One way of leaving returns nothing and the other a promise; the async callback lets `act` wait
  // for either.
  await act(async () => leave());
  await wait(500);
  expect(revealed()).toEqual([]);
});

test.each([
  { shown: 'progress', thresholds: [{ progress: 0.5 }], showsProgress: true },
  { shown: 'name on every tile', thresholds: undefined, showsProgress: false },
])('the products of a promotion show its $shown', async ({ thresholds, showsProgress }) => {
  await openSearch({ query: queryBuilder().setPromo(4001, 'Breakfast').value() });
  expect(tracked('Product Searched')).toMatchObject([{ promotion_id: 4001 }]);
  // Carries the 4001 that the query was built with. It arrives after the results, so the open
  // screen has to take it up.
  const running = { promotion_params: { category_id: 4001 }, thresholds } as PromotionRecord;
  act(
    () => void store.dispatch({ type: 'FETCH_AVAILABLE_PROMOTIONS_SUCCESS', payload: [running] }),
  );
  // One flag serves both checks: with thresholds the card is there and the tiles have no text,
  // without them it is the other way round.
  expect(screen.UNSAFE_queryByType(SmallPromoProgressCard) !== null).toBe(showsProgress);
  expect(screen.queryAllByText('Spend $25, get $5').length === 0).toBe(showsProgress);
});

test('"Often bought with" comes for the first product that has any, and never again', async () => {
  const world = await openSearch({ query: MILK });
  // Oat milk has no categories to offer. An empty answer does not use up the one shelf of the
  // screen.
  await press('Add 1 Oat milk to Cart');
  expect(revealed()).toEqual([]);

  // Meets the first request for Whole milk; the one after it gets through.
  world.faults.push({ match: 'CATEGORY_RECOMMENDATIONS', status: 500 });
  await press('Add 1 Whole milk to Cart');
  expect(revealed()).toEqual([]);
  // The product is the same, so the key of the query does not change. The shelf depends on the
  // failed query being fetched again because of the press.
  await press('Add 1 Whole milk to Cart');
  const links = ['Breakfast', 'Hot drinks', 'Bread'].map((name) => `Search ${name} category`);
  expect(revealed()).toEqual(links);
  // Once a shelf was shown, `showShelf` does nothing, so the links stay Whole milk's. "Link
  // Viewed" stays at 3, one for each link, though the screen was drawn again.
  await press('Add 1 Oat milk to Cart');
  expect(revealed()).toEqual(links);
  expect(tracked('Link Viewed')).toHaveLength(3);

  await press('Search Hot drinks category');
  // Hot drinks is the second of three links, and the index counts from 0.
  expect(tracked('Link Clicked')).toMatchObject([{ column_index: 1, ds_model_ver: '2.1' }]);
  expect(route().params).toMatchObject({ query: { category_id: 1703, categoryLevel: 2 } });
  act(() => NavigationService.pop());
  await wait(1000);

  // The shelf is closed and a product that does have categories is added again. Nothing comes,
  // because the screen remembers that it has shown a shelf, whatever the product.
  await press('Close');
  await press('Adjust quantity: Whole milk');
  await press('Add 1 Whole milk to Cart');
  expect(revealed()).toEqual([]);
});

/** Rows come into view. Their list goes on telling of it while other screens lie above. */
function see(...rows: number[]) {
  // Nothing is laid out in a test, so no row comes into view by itself and the list's handler is
  // called by hand. `getByTestId` throws unless exactly one grid is mounted. The indexes are those
  // of `data`, headers included.
  const { data, onViewableItemsChanged } = screen.getByTestId('search-grid').props;
  const viewableItems = rows.map((index) => ({
    index,
    item: data[index],
    key: index,
    isViewable: true,
  }));
  onViewableItemsChanged({ viewableItems });
}
const viewedIds = () =>
  (tracked('Search Product Viewed') as { product_id: number }[]).map(
    ({ product_id }) => product_id,
  );

test('what comes into view is reported once, by its place among the cells', async () => {
  const sendBeacon = jest.spyOn(CriteoService, 'sendBeacon').mockReturnValue(undefined);
  // Oat milk is the one product marked as sponsored here: seeing it sends one beacon, and the
  // later press on its plus a second.
  await openSearch({ query: MILK }, { part: { products: { [OAT_MILK]: { is_sponsored: true } } } });
  // Two headers, two tiles, their bundle, two tiles, an endcap.
  see(0, 1, 2, 3);
  // Row 3 stays in view while row 2 leaves and then returns with the next call. Neither staying
  // nor returning may report anything again.
  see(3, 5);
  see(2, 3, 5);

  const search = { search_term: 'milk' };
  const viewed = tracked('Search Product Viewed') as { grid_index: number }[];
  expect(viewed).toMatchObject([
    { ...search, product_id: WHOLE_MILK },
    { ...search, product_id: OAT_MILK },
  ]);
  // Cells count from 0 without the headers: the two tiles are 0 and 1, so the bundle begins at 2.
  // Its anchor is the tile at 0.
  const inBundle = { ...search, bundle_grid_index: 2, anchor_grid_index: 0 };
  expect(tracked('Bundle Product Viewed')).toMatchObject([
    { ...inBundle, bundle_product_index: 0, location: 'search' },
    { ...inBundle, bundle_product_index: 1 },
  ]);
  // The endcap is in row 5 but in cell 6: two tiles at 0 and 1, the bundle counted as two cells
  // from 2, two tiles at 4 and 5.
  expect(tracked('Promotion Viewed')).toMatchObject([
    {
      ...search,
      grid_index: 6,
      position: 'Search',
      promotion_id: 701,
      view_scope_id: 'search-milk',
    },
  ]);
  expect(sendBeacon).toHaveBeenCalledTimes(1);

  await press('Add 1 Oat milk to Cart');
  await press('Add 1 Granola to Cart');
  // Adding products does not shift the places: Oat milk is cell 1 when seen and again when added.
  expect(viewed.map(({ grid_index }) => grid_index)).toEqual([0, 1]);
  expect(tracked('Search Product Added To Cart')).toMatchObject([{ grid_index: 1 }]);
  expect(tracked('Bundle Product Added To Cart')).toMatchObject([
    { ...inBundle, bundle_product_index: 1 },
  ]);
  screen.getByLabelText('2 products in cart');

  await press('0 filters active.');
  const { setQuery } = route().params as SearchFilterParams;
  // Goes to another query and back to the first, so the grid is filled anew with the results from
  // before. Seeing the same rows again must leave the counts below as they were.
  for (const query of [{ ...MILK, brands: ['Meadow'] }, MILK]) {
    act(() => setQuery(query));
    await wait(200);
  }
  act(() => NavigationService.pop());
  await wait(200);
  see(2, 3, 5);
  expect([viewedIds().length, sendBeacon.mock.calls.length]).toEqual([2, 2]); // the second for the press on the plus
});
