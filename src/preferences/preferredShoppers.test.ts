import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { asCustomer, requestsTo } from '../../test/asCustomer';
import { wait } from '../../test/time';
import { withProviders } from '../../test/withProviders';
import {
  useAddPreferredShopperMutation,
  useRemovePreferredShopperMutation,
} from './preferredShopperMutations';
import { useGetPreferredShopper, usePreferredShoppersQuery } from './preferredShopperQueries';
import { isPreferred } from './PreferredShopperRecord';
import { getPreferredShoppers } from './preferredShopperRequests';

async function begin(shopperId?: number) {
  const world = await asCustomer('ana@example.com');
  const rendered = renderHook(
    () => ({
      list: { ...usePreferredShoppersQuery() },
      pairing: useGetPreferredShopper(shopperId).data,
      add: useAddPreferredShopperMutation(shopperId).mutate,
      remove: useRemovePreferredShopperMutation(shopperId).mutate,
    }),
    withProviders,
  );
  await wait(10);
  return { world, ...rendered };
}

test('look-up and list follow an add and a removal', async () => {
  const { world, result } = await begin(31);
  const shown = () => [
    isPreferred(result.current.pairing),
    result.current.list.data!.pages[0]!.favorites[0]!.shopper_id,
  ];
  expect(shown()).toEqual([false, 33]);
  act(() => result.current.add());
  await wait(10);
  expect(requestsTo(world, 'MEMBER_SHOPPER_FAVORITES_ADD')[0]!.body).toEqual({ shopper_id: '31' });
  expect(shown()).toEqual([true, 31]);
  act(() => result.current.remove(result.current.pairing!.id));
  await wait(10);
  expect(shown()).toEqual([false, 33]);
});

test('a list that is opened again knows what another device has changed', async () => {
  const { world, unmount } = await begin();
  unmount();
  world.customers[1001]!.pairings!.find(({ shopper_id }) => shopper_id === 33)!.state = 'removed';
  const { result } = renderHook(usePreferredShoppersQuery, withProviders);
  expect(result.current.data!.pages[0]!.favorites[0]!.shopper_id).toBe(33); // at once
  await wait(10);
  expect(result.current.data!.pages[0]!.favorites[0]!.shopper_id).not.toBe(33);
});

test('the list ends with its last page, and without a shopper nothing is looked up', async () => {
  const { world, result } = await begin();
  while (result.current.list.hasNextPage) {
    await act(() => result.current.list.fetchNextPage());
    await wait(10);
  }
  expect(result.current.list.data!.pages.map((page) => page.favorites.length)).toEqual([10, 10, 5]);
  expect(requestsTo(world, 'MEMBER_SHOPPER_FAVORITE')).toEqual([]);
  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITES', status: 200, body: {} });
  await expect(getPreferredShoppers()).resolves.toMatchObject({ pagination: { total_pages: 1 } });
});

test('a change that is refused is told, though its screen is gone', async () => {
  const { world, result, unmount } = await begin(31);
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITES_ADD', status: 422 });
  act(() => result.current.add());
  unmount();
  await wait(10);
  expect(alert.mock.calls).toMatchObject([{ 0: 'Something went wrong' }]);
});

test('a shopper who could not be removed is listed again, also while the list cannot be read', async () => {
  const { world, result } = await begin(33);
  jest.spyOn(Alert, 'alert').mockClear();
  const first = () => result.current.list.data!.pages[0]!.favorites[0]!.shopper_id;
  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITES_REMOVE', status: 422, delay_ms: 100 });
  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITES', status: 503, times: 0 });
  act(() => result.current.remove(result.current.pairing!.id));
  await wait(10);
  expect(first()).not.toBe(33);
  await wait(200);
  expect(first()).toBe(33);
});

test('an answer that is lost changes nothing, and a removed shopper is gone at once', async () => {
  const { world, result } = await begin(31);
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  const first = () => result.current.list.data!.pages[0]!.favorites[0]!.shopper_id;
  const lost = { drop: true, after: true };
  world.faults.push(
    { match: 'MEMBER_SHOPPER_FAVORITES_ADD', ...lost },
    { match: 'MEMBER_SHOPPER_FAVORITES_REMOVE', delay_ms: 5000, ...lost },
    { match: 'MEMBER_SHOPPER_FAVORITE', for_ms: 500, drop: true },
  );
  act(() => result.current.add());
  await wait(2000);
  expect([first(), isPreferred(result.current.pairing)]).toEqual([31, true]);

  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITES', answer_delay_ms: 100 });
  act(() => void result.current.list.refetch()); // it still knows of the pairing
  act(() => result.current.remove(result.current.pairing!.id));
  for (const ms of [10, 200]) {
    await wait(ms);
    expect(first()).toBe(33);
  }
  await wait(6000);
  expect([first(), isPreferred(result.current.pairing)]).toEqual([33, false]);
  expect(alert).not.toHaveBeenCalled();
});

test('a pairing that is not known yet can be ended, however long its look-up takes', async () => {
  const { world, result } = await begin(33);
  world.faults.push({ match: 'MEMBER_SHOPPER_FAVORITE', for_ms: 5000, status: 500 });
  act(() => result.current.remove());
  await wait(10_000);
  expect(isPreferred(result.current.pairing)).toBe(false);
  act(() => result.current.remove());
  await wait(10);
  expect(requestsTo(world, 'MEMBER_SHOPPER_FAVORITES_REMOVE')).toHaveLength(1);
});
