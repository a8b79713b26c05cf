/*
 * Checks the paging of the coupon search: the pure helpers on hand-made pages first, then the hook
 * and the gallery screens against a simulated server whose `faults` delay or fail a request. The
 * later tests go through `begin`, which signs a customer in and loads the first page.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import { asCustomer, changeToStore } from '../../../test/asCustomer';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { useAddresses } from '../../addresses/useAddresses';
import { QUERIES } from '../../net/QUERIES';
import { queryClient } from '../../net/queryClient';
import { store } from '../../state/store';
import type { CouponRecord } from '../CouponRecord';
import { couponGalleryScreens } from '../routes';
import { EMPTY_PAGE, getNextPageParam, reduceData } from './couponSearch';
import { useCouponSearchQuery } from './useCouponSearchQuery';

const wallet = () => store.getState().coupons.wallet;

/**
 * The search hook is rendered after the addresses have had time to load, because its query stays
 * disabled while the shop has no `store_location_id`.
 */
async function begin() {
  const world = await asCustomer('ana@example.com');
  renderHook(useAddresses, withProviders);
  await wait(100);
  const { result } = renderHook(useCouponSearchQuery, withProviders);
  await wait(100);
  return { world, result };
}

// Page 2 of 15 covers 30 coupons: with 31 in total one is left for page 3, with 30 none is. The
// third row has neither page nor page size, so the list ends there.
test.each([
  [{ page: 2, coupons_per_page: 15, total_coupons: 31 }, 3],
  [{ page: 2, coupons_per_page: 15, total_coupons: 30 }, undefined],
  [{ total_coupons: 40 }, undefined],
])('after %j comes page %s', (numbers, next) => {
  expect(getNextPageParam({ ...EMPTY_PAGE, ...numbers })?.page).toBe(next);
});

test('a coupon that comes on two pages keeps its first place', () => {
  const pageOf = (...ids: string[]) => ({
    ...EMPTY_PAGE,
    normalizedCoupons: ids.map((coupon_id) => ({ coupon_id }) as CouponRecord),
  });
  expect(reduceData([pageOf('a', 'b'), pageOf('c', 'a')])).toEqual(pageOf('a', 'b', 'c'));
});

test('another store begins with nothing of the former one, which has its coupons when the customer is back', async () => {
  const { world } = await begin();
  await showScreens(couponGalleryScreens);
  const shown = () => screen.queryAllByText(/^(Clip|Household|40 coupons available)$/).length;
  expect(shown()).toBeGreaterThan(2);

  // The delay of 1000 ms outlasts the wait of 100 ms, so the first check sees the new store before
  // its answer has come.
  world.faults.push({ match: 'COUPONS_SEARCH', delay_ms: 1000 });
  await changeToStore(2);
  await wait(100);
  expect([shown(), wallet()]).toEqual([0, {}]);
  await changeToStore(1);
  expect([shown() > 2, wallet()['c-104']?.coupon_id]).toEqual([true, 'c-104']);
});

test('the end of the list that is reached during a refresh is remembered', async () => {
  const { world, result } = await begin();
  world.faults.push({ match: 'COUPONS_SEARCH', delay_ms: 1000 });
  act(() => void queryClient.invalidateQueries({ queryKey: [QUERIES.COUPON_SEARCH] }));
  await wait(100);
  // The refresh is still held back here, so the next page is asked for in the middle of it. The 30
  // coupons, 15 from each page, come only if that wish outlives the refresh.
  act(() => result.current.fetchNextPage());
  await wait(2000);
  expect(result.current.normalizedCoupons).toHaveLength(30);
});

// The failure leaves the 15 coupons of the first page in place, and `retry` adds the 15 of the
// second.
test('a page that failed is asked for again, below those that came', async () => {
  const { world, result } = await begin();
  const shown = () => [result.current.normalizedCoupons.length, result.current.hasFailed];
  world.faults.push({ match: 'COUPONS_SEARCH', status: 500 });
  act(() => result.current.fetchNextPage());
  await wait(100);
  expect(shown()).toEqual([15, true]);
  act(() => void result.current.retry());
  await wait(100);
  expect(shown()).toEqual([30, false]);
});
