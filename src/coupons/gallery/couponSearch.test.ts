import { act, renderHook } from '@testing-library/react-native';
import { asCustomer, changeToStore, requestsTo } from '../../../test/asCustomer';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { useAddresses } from '../../addresses/useAddresses';
import { store } from '../../state/store';
import type { CouponRecord } from '../CouponRecord';
import { clipCouponAction } from '../couponsActions';
import { EMPTY_PAGE, getNextPageParam, reduceData } from './couponSearch';
import { useCouponSearchQuery } from './useCouponSearchQuery';

const wallet = () => store.getState().coupons.wallet;

async function begin() {
  const world = await asCustomer('ana@example.com');
  renderHook(useAddresses, withProviders);
  await wait(100);
  const { result } = renderHook(useCouponSearchQuery, withProviders);
  await wait(100);
  return { world, result };
}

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

test('cached coupons return to the wallet with their store, and undo no clip', async () => {
  const { world, result } = await begin();
  act(() => void store.dispatch(clipCouponAction({ coupon_id: 'c-101' })));
  await wait(100);
  act(() => result.current.fetchNextPage());
  await wait(100);
  expect(wallet()['c-101']?.isClipped).toBe(true);

  world.faults.push({ match: 'COUPONS_SEARCH', delay_ms: 1000 });
  await changeToStore(2);
  await wait(100);
  expect([result.current.normalizedCoupons.length, wallet()]).toEqual([30, {}]);

  await changeToStore(1);
  await wait(2000);
  expect(wallet()['c-104']?.description).toBeTruthy();
  expect(requestsTo(world, 'COUPONS_SEARCH')).toHaveLength(3);
});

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
