/*
 * Opens the page of a coupon's products against a simulated server and reads what appears on
 * screen. The tests cover which store is asked, the order and uniqueness of the products, the
 * texts for two special coupons, and the way out of a failed search. Coupons reach the Redux store
 * through a direct call of `couponSearchFetcher`, without the gallery.
 */
import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { asCustomer, requestsTo } from '../../../test/asCustomer';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { useAddresses } from '../../addresses/useAddresses';
import { FetchService } from '../../net/FetchService';
import { setContext } from '../../shopping/contextActions';
import { store } from '../../state/store';
import { couponSearchFetcher } from '../gallery/couponSearch';
import { couponScreens } from '../routes';

const CEREAL = 10023;
/**
 * One entry of `hits` in the search's answer, with the product nested as the query expects it.
 */
const hit = (id: number, name: string) => ({
  product: { product_id: id, name, price: 1, product_type: 'normal' },
});
/**
 * Matches come in the order of the tree, so the array also shows the order of the products.
 */
const shownNames = () =>
  screen
    .getAllByText(/^(Oats|Muesli|Cereal)$/, { includeHiddenElements: true })
    .map(({ props }) => props.children);

/** With the store's first coupons in the wallet. */
async function begin() {
  // Signing in and loading the addresses come first, because `getStoreParams` is read at the
  // moment of the coupon search.
  const world = await asCustomer('ana@example.com');
  renderHook(useAddresses, withProviders);
  await wait(100);
  await couponSearchFetcher({ shop: FetchService.getStoreParams(), pageParam: { page: 1 } });
  return world;
}

test("the products are those of the edited order's store, the one that the customer came from first, and none twice", async () => {
  const world = await begin();
  const order = {
    id: 5,
    status: 'open',
    store: { metro_id: 72, store_id: 4, store_location_id: 401 },
  };
  store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } } as never);
  store.dispatch({ type: 'SET_OPEN_ORDER', payload: { orderId: 5 } });
  // The order has to be loaded, opened and made the context before the page is shown, since the
  // search takes its store from there: 401.
  store.dispatch(setContext('Order'));
  // `Oats` comes twice and `Cereal` last. The page drops the repeat and moves `Cereal`, the root
  // product, to the front, while the other two keep their order.
  const hits = [hit(1, 'Oats'), hit(2, 'Muesli'), hit(1, 'Oats'), hit(CEREAL, 'Cereal')];
  world.faults.push({ match: 'BARCODE_BULK_SEARCH', status: 200, body: { hits } });
  await showScreens(couponScreens, { coupon_id: 'c-102', rootProductId: CEREAL });
  expect(shownNames()).toEqual(['Cereal', 'Oats', 'Muesli']);
  expect(requestsTo(world, 'BARCODE_BULK_SEARCH')).toMatchObject([
    { body: { store_location_id: 401 } },
  ]);
});

test.each([
  ['c-104', /^Sorry, no results were found\.$/],
  ['c-105', /^Sorry, this coupon is currently unavailable/],
])('%s says %s', async (coupon_id, text) => {
  await begin();
  await showScreens(couponScreens, { coupon_id });
  expect(screen.getByText(text)).toBeTruthy();
});

test('a failed search leaves a box that brings the products', async () => {
  const world = await begin();
  // The failed first search leaves the query without data, which is what brings up the retry box.
  world.faults.push({ match: 'BARCODE_BULK_SEARCH', status: 500 });
  await showScreens(couponScreens, { coupon_id: 'c-102' });
  fireEvent.press(screen.getByText('Try again'));
  await wait(100);
  expect(shownNames()).toEqual(['Cereal']);
});
