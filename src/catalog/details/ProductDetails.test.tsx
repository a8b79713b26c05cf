/*
 * Drives the product page inside the whole app: each test signs in a made-up customer, puts
 * `ProductDetails` on the stack and reads the card as a user would. `open` does this for most
 * tests and returns the fake server's world, whose products and faults a test may change
 * afterwards. The expectations rest on time as much as on presses, since `press` lets some of it
 * pass and a delayed answer of the cart may still be on its way. The groups cover what the cart,
 * the chosen variation, the server's record and the current store each decide.
 */
import { act, configure, fireEvent, screen, within } from '@testing-library/react-native';
import { changeToStore, requestsTo } from '../../../test/asCustomer';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { tracked } from '../../../test/tracked';
import { CriteoService } from '../../analytics/CriteoService';
import { getCart } from '../../cart/cartCache';
import { NavigationService } from '../../navigation/NavigationService';
import { fetchOrder } from '../../orders/fetchOrder';
import { setOpenOrder } from '../../orders/ordersActions';
import { told } from '../../platform/stand-ins/told';
import type { ProductRecord } from '../../products/ProductRecord';
import { setContext } from '../../shopping/contextActions';
import { store } from '../../state/store';
import { getZarvoProducts } from '../getZarvoProducts';

// Badges, and tabs that are not in view, are hidden from a screen reader.
configure({ defaultIncludeHiddenElements: true });

/**
 * The ids belong to the test server's catalog. The shirt comes in colours and sizes, so that
 * opening it leaves a choice to be made.
 */
const [MILK, OAT_MILK, SHIRT, COFFEE, FLAKES, TOFU] = [10001, 10002, 10007, 10008, 10019, 10034];
/**
 * The return value is replaced, so that no beacon goes out and the calls can still be counted.
 */
const sendBeacon = jest.spyOn(CriteoService, 'sendBeacon').mockReturnValue(undefined);

/**
 * `part` is laid over the fetched record just before the page opens. It plays an opener whose
 * record is stale or knows more than the server's.
 */
async function open(who: string, id: number, part?: Partial<ProductRecord>) {
  const world = await openApp(`${who}@example.com`);
  const [product] = await act(() => getZarvoProducts([id]));
  // Starting the app and fetching the product may track events of their own. Both records are
  // emptied before the push, so that a test counts only what the page causes.
  told.analytics = [];
  sendBeacon.mockClear();
  act(() => NavigationService.push('ProductDetails', { product: { ...product!, ...part } }));
  await pass(1);
  return world;
}
/**
 * A function, not a constant: the card is looked up anew for each query, and one that has been
 * replaced is not asked. It throws while there is no card.
 */
const card = () => within(screen.getByTestId('product-details-card'));
async function press(name: string | RegExp) {
  fireEvent.press(card().getByLabelText(name));
  await pass(2);
}

test("quantity, note and limit are the cart's, whatever the opener's record held", async () => {
  await open('dee', COFFEE, { quantity: 2, normalizedQuantity: 2, note: 'Fine, please' });
  // The record claims 2 pieces, which is the limit of the coffee. Had the page believed it, the
  // limit would show at once; it has to appear only after the second real press, with 1 + 1 = 2 in
  // the cart.
  expect(card().queryByText(/Fine, please|Limit: 2/)).toBeNull();
  await press('Add to cart');
  expect(card().queryByText('Limit: 2')).toBeNull();
  await press('Add one to Cart');
  expect(card().getByText('Limit: 2')).toBeTruthy();
});

test('a line of the cart shows on a record that knows nothing of it', async () => {
  await open('ana', MILK, { quantity: 0, note: '' });
  expect(card().getByLabelText('2 products in Cart')).toBeTruthy();
  expect(card().getByText(/The blue cap, please/)).toBeTruthy();
});

test('beacon, viewed event and shelves are for the opening, not for each change of the cart', async () => {
  const world = await open('ana', OAT_MILK, { beacons: { onClickBeacon: '//ads/click' } });
  // Taken before the presses, which add the oat milk to the cart. The shelves must have been asked
  // for with the cart as it was at the opening.
  const cart_product_ids = [...getCart().products.keys()].join();
  await press('Add to cart');
  await press('Add one to Cart');

  expect(sendBeacon.mock.calls).toEqual([['//ads/click']]);
  expect(tracked('From Details Product Viewed')).toMatchObject([
    { product_id: OAT_MILK, grid_index: 0, location: 'ProductDetails' },
  ]);
  // Two presses give two events, so the single view above is not due to events being lost.
  expect(tracked('From Detail Product Added To Cart')).toHaveLength(2);
  expect(requestsTo(world, 'SHELVES_PDP')).toMatchObject([
    { query: { product_id: String(OAT_MILK), cart_product_ids } },
  ]);
});

test('shelves that fail leave their row empty, and are not asked for again', async () => {
  const world = await openApp('dee@example.com');
  const [product] = await act(() => getZarvoProducts([MILK]));
  // The fault comes after the start and the fetch, so that only the page's own request meets it.
  // The 2000 ms leave time to see the skeletons before the failure takes them away.
  world.faults.push({ match: 'SHELVES_PDP', status: 500, delay_ms: 2000 });
  const skeletons = () =>
    within(screen.getByTestId('product-details')).queryAllByTestId('product-shelf-skeleton');
  act(() => NavigationService.push('ProductDetails', { product }));
  await pass(1);
  expect(skeletons()).toHaveLength(2);
  await pass(10);
  expect(skeletons()).toHaveLength(0);
  // A change of the cart draws the page again, which is the moment when a failed request might be
  // repeated. The count below must stay at 1.
  await press('Add to cart');
  expect(card().getByLabelText('1 product in Cart')).toBeTruthy();
  expect(requestsTo(world, 'SHELVES_PDP')).toHaveLength(1);
});

test('the note is for the chosen variation, and asks for one while it is missing', async () => {
  await open('dee', SHIRT);
  await press('Add note');
  expect(screen.getByText('Please select a color')).toBeTruthy();
  // Still on the page: the toast has taken the place of the note's form.
  expect(NavigationService.getCurrentRouteName()).toBe('ProductDetails');

  await press(/^Blue option/);
  await press('Size S');
  await press('Add note');
  // 10105 is the blue shirt in size S, not the 10007 that the page was opened with.
  expect(NavigationService.getRouteParams()).toMatchObject({ product: { id: 10105, note: '' } });
});

const [RED_XL, BLUE_S, WHITE_S] = [10104, 10105, 10116];
// Opened as the family, the shirt has no size yet when white is pressed, so nothing is called sold
// out. Opened as the white S, it has its size already, and the notice shows from the start. Both
// ways meet again once S is pressed.
test.each([SHIRT, WHITE_S])('only the size that is sold out cannot be bought (%i)', async (id) => {
  await open('dee', id);
  await press(/^White option/);
  expect(card().queryAllByText('Out of stock')).toHaveLength(id === WHITE_S ? 1 : 0);
  await press(/^Size S/);
  expect(card().getByText('Out of stock')).toBeTruthy();
  expect(card().getByLabelText('Add to cart')).toBeDisabled();
  await press('Size M');
  expect(card().queryByText('Out of stock')).toBeNull();
  await press('Add to cart');
  expect(card().getByLabelText('1 product in Cart')).toBeTruthy();
});

test('a colour that is on sale is, also beside one that is not, on its page and in the cart', async () => {
  const [GRAY, YELLOW] = [10121, 10127];
  const world = await open('dee', YELLOW);
  // No `expect` is needed here: `getByLabelText` throws when nothing matches.
  card().getByLabelText(/^Price: \$8.00/);
  await press(/^Gray option/);
  card().getByLabelText(/^On sale for \$5.00, was \$6.00/);
  // The delay outlasts the wait in `press`, so the line read below is the one the app wrote
  // itself, before the server answered. It must carry the sale price of the gray one, not the
  // $8.00 of the yellow one.
  world.faults.push({ match: 'CART', delay_ms: 3000 });
  await press('Add to cart');
  expect(getCart().products.get(GRAY)).toMatchObject({ onSale: true, salePrice: 5, price: 6 });
});

test('"Buy 1, Get 1 Free" on one colour is no offer for another', async () => {
  // The offer is laid over the gray one's record only. A page that kept reading the opened record
  // would show it for yellow too.
  await open('dee', 10121, { bogo: true });
  card().getByText('Buy 1, Get 1 Free');
  await press(/^Yellow option/);
  expect(card().queryByText('Buy 1, Get 1 Free')).toBeNull();
  await press('Add to cart');
  expect(card().getByLabelText('1 product in Cart')).toBeTruthy();
});

test('a variation has the limit of its family until its own is known', async () => {
  const world = await open('dee', SHIRT, { purchaseLimit: 1 });
  // Set after the page has opened, so that the app can learn of it only from a later answer, here
  // that of the cart.
  world.products[BLUE_S]!.purchase_limit = 2;
  world.faults.push({ match: 'CART', delay_ms: 3000 });
  for (const name of [/^Blue option/, 'Size S', 'Add to cart']) await press(name);
  // The cart's answer is still held back, and the family's limit of 1 stands in. When it arrives,
  // the limit is 2, so one more piece can be added before the button is disabled.
  expect(card().getByText('Limit: 1')).toBeTruthy();
  await pass(3);
  await press('Add one to Cart');
  expect(card().getByText('Limit: 2')).toBeTruthy();
  expect(card().getByLabelText('Product limit reached.')).toBeDisabled();
});

test('the limit of one variation is not that of another, nor of a choice that is not made yet', async () => {
  const world = await open('dee', RED_XL);
  world.products[RED_XL]!.purchase_limit = 1;
  await press('Add to cart');
  expect(card().getByText('Limit: 1')).toBeTruthy();
  await press(/^Blue option/);
  // Blue alone names no variation here, so there is no limit to show.
  expect(card().queryByText('Limit: 1')).toBeNull();
  world.faults.push({ match: 'CART', delay_ms: 3000 });
  for (const name of ['Size S', 'Add to cart']) await press(name);
  // One blue S is in the cart by now. Had the red one's limit of 1 been carried over, 1 of 1 would
  // count as reached and the text would show.
  expect(card().queryByText('Limit: 1')).toBeNull();
});

const ORGANIC = [{ slug: 'organic', tag: 'Organic' }];
// A missing list and an empty one differ: `undefined` leaves the choice to the customer's saved
// answers, while `[]` is an answer of the server's and leaves no chip.
test.each([
  ['the saved answers, where the server names nothing', 'eli', undefined, ['Vegan']],
  ['what the server names', 'eli', ORGANIC, ['Organic']],
  ['nothing, where the server names an empty list', 'eli', [], []],
  ['nothing without answers', 'dee', undefined, []],
])('"For you" is %s', async (_, who, nutrition_attributes_for_you, tags) => {
  await open(who, TOFU, { nutrition_attributes_for_you, for_you: false, bought: false });
  const chips = card().queryAllByText(/^(Vegan|Organic)$/);
  expect(chips.map((chip) => chip.props.children)).toEqual(tags);
});

const entry = (name: string, ingredients?: string) => ({ name, ingredients, nutritionLabels: [] });
const LABEL_ONLY = { nutritionLabels: [{ audience: 'Adults', labels: [] }] };
// With two entries the names are shown, and each has its own heading. With a single entry its name
// is left out, as the second case shows.
test.each([
  [
    'each entry of a pack has its own, else those of the product',
    { ingredients: 'mix of all', nutrition: [entry('mix one', 'mix of nuts'), entry('mix two')] },
    ['mix one', 'Ingredients', 'mix of nuts', 'mix two', 'Ingredients', 'mix of all'],
  ],
  [
    "an ordinary product without its own has its entry's",
    { ingredients: undefined, nutrition: [entry('mix one', 'mix of nuts')] },
    ['Ingredients', 'mix of nuts'],
  ],
  [
    'those that only the product carries are shown',
    { ingredients: 'mix of all', nutrition: [{ warnings: 'Hot', nutritionLabels: [] }] },
    ['Ingredients', 'mix of all'],
  ],
  ['the heading never stands above nothing', { ingredients: '', nutrition: [LABEL_ONLY] }, []],
])('ingredients: %s', async (_, part, texts) => {
  await open('dee', TOFU, part);
  // The pattern catches names, headings and texts alike, since the made-up ones begin with "mix".
  // Comparing the whole list checks their order as well.
  const shown = card().queryAllByText(/^(mix |Ingredients)/);
  expect(shown.map((text) => text.props.children)).toEqual(texts);
});

test('with several groups of favorites the heart asks which', async () => {
  await open('ana', TOFU);
  await press('Favorite');
  expect(NavigationService.getCurrentRouteName()).toBe('FavoritesActionSheet');
  expect(NavigationService.getRouteParams()).toMatchObject({
    product: { id: TOFU },
    source: 'From Detail',
  });
});

test('while an order is edited there is no way to the cart and no promotion', async () => {
  await open('ana', FLAKES);
  const page = within(screen.getByTestId('product-details'));
  // Matches the header's cart button and the card's promotion. Both are counted before the order
  // is opened, so that the 0 at the end proves they went away.
  const ways = () => page.queryAllByLabelText(/products in cart$|^Product promotion: /);
  expect(ways()).toHaveLength(2);
  const order = await fetchOrder(100219);
  // The order is put into the store before it is named as the open one, and the context is
  // switched last.
  act(() => {
    store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } });
    store.dispatch(setOpenOrder(100219));
    store.dispatch(setContext('Order'));
  });
  await pass(1);
  expect(ways()).toHaveLength(0);
});

test('a page that is still open at another store sells what that store has, at its price', async () => {
  const world = await open('dee', MILK);
  expect(card().getByText('$3.50')).toBeTruthy();
  // Two requests for products are dropped, so the page has to keep asking before it learns the new
  // price.
  world.faults.push({ match: 'ZARVO_PRODUCTS', drop: true, times: 2 });
  await changeToStore(2);
  await pass(1);
  // Asked of the whole screen, because `card()` would throw if the card is not there in the
  // meantime.
  expect(screen.queryByText('Add to cart')).toBeNull();
  await pass(5);
  expect(card().getByText('$3.85')).toBeTruthy();
  // Another store is no second opening: the view is tracked once.
  expect(tracked('From Details Product Viewed')).toHaveLength(1);

  world.products[MILK]!.is_gone = true;
  await changeToStore(3);
  await pass(1);
  expect(card().getByText('Out of stock')).toBeTruthy();
});

test('without a product the page shows its skeleton, and can be closed', async () => {
  await openApp('dee@example.com');
  // No params at all, not merely no product.
  act(() => NavigationService.push('ProductDetails'));
  await pass(1);
  expect(screen.getByTestId('product-details-skeleton')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Close product details'));
  await pass(1);
  expect(NavigationService.getCurrentRouteName()).toBe('Home');
});
