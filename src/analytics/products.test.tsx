import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextButton } from '../components/buttons/TextButton';
import type { ItemImpression } from '../components/lists/WithImpressions';
import { routeRef } from '../navigation/NavigationService';
import { told } from '../platform/stand-ins/told';
import type { ProductRecord } from '../products/ProductRecord';
import { store } from '../state/store';
import { Analytics } from './Analytics';
import { buildBaseProductAnalytics } from './buildBaseProductAnalytics';
import { ProductAnalytics } from './ProductAnalytics';
import { PRODUCT_EVENTS } from './vocabulary';
import { WithProductAnalytics } from './WithProductAnalytics';
import { WithProductImpressionAnalytics } from './WithProductImpressionAnalytics';

/**
 * The two prices differ so that a test can tell which one is sent: with onSale set, 1.5 is
 * expected and not 2.
 */
const bananas = { id: 7, name: 'Bananas', type: 'by weight', price: 2, salePrice: 1.5 };
const go = (name: string) => {
  routeRef.current = { key: name, name };
};
// The record and the route are shared by the whole module, and the last test moves to another
// screen, so both are set anew each time.
beforeEach(() => {
  told.analytics = [];
  told.linkService = [];
  go('SearchScreen');
});

test('the press of a product names its source and context, tells its price of now, and then acts', () => {
  const AddButton = WithProductAnalytics(TextButton, PRODUCT_EVENTS.ADD);
  const add = jest.fn();
  render(
    <Analytics source="Search" order_id={9}>
      <ProductAnalytics product={{ ...bananas, onSale: true, outOfStock: true }} grid_index={3}>
        <AddButton text="Add" onPress={add} />
        <AddButton text="Choose" onPress={add} ignoreAnalytics />
      </ProductAnalytics>
    </Analytics>,
  );
  fireEvent.press(screen.getByText('Add'));
  fireEvent.press(screen.getByText('Choose'));
  expect(add).toHaveBeenCalledTimes(2);
  // The declared source fills the start of the name. No destination is declared in this tree, yet
  // the name is expected to end in Cart.
  const event = 'Search Product Added To Cart';
  // Both presses are logged here, since ignoreAnalytics holds back only the analytics event; hence
  // two entries in this list and one in the next.
  expect(told.linkService).toEqual([
    ['logEvent', event],
    ['logEvent', event],
  ]);
  expect(told.analytics).toEqual([['track', event, expect.anything()]]);
  const properties = told.analytics![0]![2];
  expect(properties).toMatchObject({
    order_id: 9,
    grid_index: 3,
    product_id: 7,
    product_price: 1.5,
    product_labels: ['on_sale', 'out_of_stock'],
    location: 'SearchScreen',
  });
  // The source is used up in the name of the event and must not be sent a second time as a
  // property.
  expect(properties).not.toHaveProperty('source');
});

test('a product that is not prepared yet goes along as it is, without the customer’s note', () => {
  const Card = WithProductAnalytics(TextButton, PRODUCT_EVENTS.CLICKED);
  // Unlike bananas this record has no name, type or sale price. Its fields are expected under
  // their own names, not as product_id and product_price.
  const line = { id: 7, price: 2 };
  const coupon = { coupon_id: 'c-1' };
  render(
    <ProductAnalytics product={{ ...line, note: 'SECRET' }} coupon={coupon} source="Order">
      <Card text="Bananas" />
    </ProductAnalytics>,
  );
  fireEvent.press(screen.getByText('Bananas'));
  const event = ['track', 'Order Product Clicked', { ...line, coupon }];
  expect(told.analytics).toEqual([event]);
});

test('a seen product is reported with its place in the list, and its advertiser is told', async () => {
  const asked = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  let see!: (impression: ItemImpression<Partial<ProductRecord>>) => void;
  // Draws nothing and only hands its callback to the test, which then plays the list that reports
  // an item in view.
  const List = (props: { onItemImpression?: typeof see }) => {
    see = props.onItemImpression!;
    return null;
  };
  const ProductList = WithProductImpressionAnalytics(List, PRODUCT_EVENTS.VIEWED);
  const callersOwn = jest.fn();
  render(
    <Analytics source="Buy Again">
      <ProductList onItemImpression={callersOwn} />
    </Analytics>,
  );
  const sponsored = { ...bananas, beacons: { onViewBeacon: '//ads.example.com/seen?id=1' } };
  see({ index: 4, item: sponsored, section: undefined, isViewable: true });
  // The wrapper puts its own callback in place of the caller's, so it has to pass the impression
  // on.
  expect(callersOwn).toHaveBeenCalled();
  const properties = expect.objectContaining({ grid_index: 4, product_id: 7 });
  expect(told.analytics).toEqual([['track', 'Buy Again Product Viewed', properties]]);
  // Lets waiting promises and due timers run, so that the beacon has been requested before the
  // check.
  await jest.advanceTimersByTimeAsync(0);
  // The beacon comes without a scheme, so https is expected in front, and the device id joins the
  // existing query with an ampersand. Of the id only the characters are checked.
  const address = /^https:\/\/ads\.example\.com\/seen\?id=1&shopper-device-id=[\w-]+$/;
  expect(asked).toHaveBeenCalledWith(expect.stringMatching(address), expect.anything());
});

test('a coupon counts while it is in the wallet and no promotion hides it; deals have one location', () => {
  const product = { ...bananas, coupon_id: 'c-1' };
  // A coupon_id on the product is not enough: until the store holds that coupon, the answer is
  // false.
  expect(buildBaseProductAnalytics(product)).toMatchObject({ coupon: false });
  const coupons = [{ coupon_id: 'c-1' }] as never;
  store.dispatch({ type: 'ADD_COUPONS_TO_STORE_WITH_CONTEXT', payload: { coupons } });
  go('Deals');
  expect(buildBaseProductAnalytics(product)).toMatchObject({ coupon: true, location: 'savings' });
  // An empty promotion leaves the coupon counted. The filled one below turns it to false and lends
  // its id 5 and its display name to the event.
  expect(buildBaseProductAnalytics({ ...product, promotion: {} as never }).coupon).toBe(true);
  const promotion = { display_name: 'Fruit', promotion_params: { id: 5, category_id: 2 } } as never;
  expect(buildBaseProductAnalytics({ ...product, promotion })).toMatchObject({
    coupon: false,
    promotion_id: 5,
    category_name: 'Fruit',
  });
});
