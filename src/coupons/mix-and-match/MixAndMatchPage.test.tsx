import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { asCustomer } from '../../../test/asCustomer';
import { showScreens } from '../../../test/showScreens';
import { wait } from '../../../test/time';
import { withProviders } from '../../../test/withProviders';
import { useAddresses } from '../../addresses/useAddresses';
import { FetchService } from '../../net/FetchService';
import { couponSearchFetcher } from '../gallery/couponSearch';
import { couponScreens } from '../routes';

const CEREAL = 10023;
const hit = (id: number, name: string) => ({
  product: { product_id: id, name, price: 1, product_type: 'normal' },
});
const shownNames = () =>
  screen
    .getAllByText(/^(Oats|Muesli|Cereal)$/, { includeHiddenElements: true })
    .map(({ props }) => props.children);

/** With the store's first coupons in the wallet. */
async function begin() {
  const world = await asCustomer('ana@example.com');
  renderHook(useAddresses, withProviders);
  await wait(100);
  await couponSearchFetcher({ shop: FetchService.getStoreParams(), pageParam: { page: 1 } });
  return world;
}

test('the product that the customer came from is first, and none is there twice', async () => {
  const world = await begin();
  const hits = [hit(1, 'Oats'), hit(2, 'Muesli'), hit(1, 'Oats'), hit(CEREAL, 'Cereal')];
  world.faults.push({ match: 'BARCODE_BULK_SEARCH', status: 200, body: { hits } });
  await showScreens(couponScreens, { coupon_id: 'c-102', rootProductId: CEREAL });
  expect(shownNames()).toEqual(['Cereal', 'Oats', 'Muesli']);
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
  world.faults.push({ match: 'BARCODE_BULK_SEARCH', status: 500 });
  await showScreens(couponScreens, { coupon_id: 'c-102' });
  fireEvent.press(screen.getByText('Try again'));
  await wait(100);
  expect(shownNames()).toEqual(['Cereal']);
});
