/*
 * Runs useSearch in a rendered screen and checks both what it returns and which search requests
 * reach the test server. A test may first queue a fault that fails or delays a search, then it
 * renders the hook and waits in short steps for answers, store changes or further pages. The query
 * client and the analytics record live outside the tests, so what one leaves there can reach the
 * next unless it is emptied.
 */
import { act, renderHook } from '@testing-library/react-native';
import { asCustomer, changeToStore, requestsTo } from '../../test/asCustomer';
import { countNamed } from '../../test/countNamed';
import { inScreen } from '../../test/inScreen';
import { wait } from '../../test/time';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { told } from '../platform/stand-ins/told';
import { setContext } from '../shopping/contextActions';
import { store } from '../state/store';
import { queryBuilder, type SearchQuery } from './queryBuilder';
import { getSearchParams } from './request/getSearchParams';
import { getSearchBarCount } from './request/searchBarCount';
import { useSearch } from './useSearch';

const MILKS = countNamed(/milk/i);

let world: Awaited<ReturnType<typeof asCustomer>>;
// Searches stay fresh for a day: without the clear, a second search for milk would be answered
// from the cache and send nothing.
beforeEach(async () => {
  queryClient.clear();
  world = await asCustomer('ana@example.com');
});

const sent = () => requestsTo(world, 'SEARCH').map(({ body }) => body);
const hasCoupon = () => 'c-101' in store.getState().coupons.wallet;
/**
 * The 50 ms let a prompt answer arrive. Under a longer delay the hook comes back still loading.
 */
async function search(query: SearchQuery) {
  const hook = renderHook(() => useSearch(query), inScreen);
  await wait(50);
  return hook;
}
const term = (text: string) => queryBuilder().setTerm(text).value();
async function changeStore(id: number) {
  await changeToStore(id);
  await wait(50);
}

test('each page is asked for once, a failed one again, and the search is reported once', async () => {
  told.analytics = [];
  const { result } = await search(queryBuilder().setAutocomplete({ term: 'milk' }, 0).value());
  // Both calls fall into one act, before the hook renders again, yet they may cause just one
  // request.
  const fetchMore = async () => {
    act(() => {
      result.current.fetchMore();
      result.current.fetchMore();
    });
    await wait(50);
    return result.current.products.length;
  };
  // Page 2 fails, so the list stays at 20, and isError stays false because it tells only of a
  // failed first page. The next three calls bring page 2, then page 3, then nothing.
  world.faults.push({ match: 'SEARCH', status: 500 });
  expect(await fetchMore()).toBe(20);
  expect(result.current.isError).toBe(false);
  expect([await fetchMore(), await fetchMore(), await fetchMore()]).toEqual([40, MILKS, MILKS]);

  // Page 2 is expected twice, as the failed request and its repeat. The extras are asked for with
  // page 1 alone.
  const later = { featured: false, include_bundles: false, include_endcaps: false };
  expect(sent()).toMatchObject([
    { page: 1, featured: true, include_bundles: true, include_endcaps: true, section_id: 3 },
    { page: 2, ...later },
    { page: 2, ...later },
    { page: 3, ...later },
  ]);
  // Bundles and endcaps are still there after three pages because mergePages takes them from the
  // first.
  expect(result.current).toMatchObject({
    canFetchMore: false,
    bundles: [{ title: 'Breakfast', anchorProduct: { id: 10001 } }],
    endcaps: [{ slotSize: 2 }, { slotSize: 3 }],
  });
  // The match also compares the array's length, so another report for a later page would fail
  // here.
  expect(told.analytics).toMatchObject([
    ['track', 'Product Searched', { search_term: 'milk', search_type: 'autocomplete' }],
  ]);
});

test('an end that is reached while the search is read anew is remembered', async () => {
  const { result } = await search(term('milk'));
  world.faults.push({ match: 'SEARCH', delay_ms: 500 });
  act(() => void queryClient.invalidateQueries({ queryKey: [QUERIES.SEARCH] }));
  // After 100 ms the delayed reading is still under way, so fetchMore is called in the middle of
  // it. The long wait leaves time for both that answer and page 2.
  await wait(100);
  act(() => result.current.fetchMore());
  await wait(1000);
  expect(result.current.products).toHaveLength(40);
});

test('a failed search is not an empty one, and can be asked again', async () => {
  world.faults.push({ match: 'SEARCH', status: 500 });
  const { result } = await search(term('milk'));
  // Without data the lists are empty and totalHits is 0, just as when nothing was found, so
  // isError has to tell the two apart.
  expect(result.current).toMatchObject({ isError: true, isLoading: false });
  act(() => result.current.retry());
  await wait(50);
  expect(result.current).toMatchObject({ isError: false, totalHits: MILKS });
});

// A level that is present but undefined counts differently from an absent one: h5 against h2. The
// titles of those two rows read alike, as %j leaves out undefined values.
test.each<[Partial<SearchQuery>, number]>([
  [{}, 2],
  [{ category_id: 11, category_name: 'Produce', categoryLevel: 1 }, 3],
  [{ category_id: 11, category_name: 'Produce', categoryLevel: undefined }, 5],
  [{ category_id: 11, category_name: 'Produce' }, 2],
  [{ category_id: 11 }, 5],
])('%j asks for categories down to level %i', (query, level) => {
  const here = { shop: {}, isOrderContext: false };
  const { facets } = getSearchParams(queryBuilder(query).value(), here);
  expect(facets.at(-1)).toBe(`h${level}categories`);
});

test('back at a store, its search and its coupons are known', async () => {
  await search(term('dish soap'));
  expect(hasCoupon()).toBe(true);
  await changeStore(2);
  expect(hasCoupon()).toBe(false);
  await changeStore(1);
  expect(hasCoupon()).toBe(true);
  // Two requests for three stays: the return to store 1 is served from the cache, and its coupons
  // must come back without a new answer.
  expect(sent().map(({ store_id }) => store_id)).toEqual([1, 2]);
});

test('the coupons of a slow answer stay out of the next store’s wallet', async () => {
  world.faults.push({ match: 'SEARCH', delay_ms: 1000 });
  // The hook is gone before its answer arrives, and the customer is at store 2 by then.
  (await search(term('dish soap'))).unmount();
  await changeStore(2);
  await wait(1000);
  expect(hasCoupon()).toBe(false);
});

test('an open order has searches of its own, without endcaps', async () => {
  const { result } = await search(queryBuilder().setTerm('milk').setFeatured(false).value());
  const order = { id: 5, store: { metro_id: 1, store_id: 1, store_location_id: 101 } };
  // The order context is part of the query key, so entering it makes the mounted hook send a
  // second request for the same words.
  act(() => {
    store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } } as never);
    store.dispatch({ type: 'SET_OPEN_ORDER', payload: { orderId: 5 } });
    store.dispatch(setContext('Order'));
  });
  await wait(50);
  expect(result.current).toMatchObject({ totalHits: MILKS, endcaps: [] });
  expect(sent()).toMatchObject([
    { featured: false, include_endcaps: true },
    { featured: false, include_endcaps: false },
  ]);
});

test('searches from the search bar are counted up to 4, and no others', async () => {
  await search(term('rice'));
  const counts = [await getSearchBarCount()];
  // Each term is new, since a repeated one would come from the cache and not be counted.
  for (const text of ['milk', 'eggs', 'tea', 'jam']) {
    await search(queryBuilder().setTerm(text).value(true));
    counts.push(await getSearchBarCount());
  }
  expect(counts).toEqual([1, 2, 3, 4, 4]);
});
