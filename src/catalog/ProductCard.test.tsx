import { act, configure, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, Profiler } from 'react';
import { AccessibilityInfo } from 'react-native';
import { DAY } from '../../dev/backend/instant';
import { openApp } from '../../test/openApp';
import { showScreen } from '../../test/showScreen';
import { pass } from '../../test/time';
import { Analytics } from '../analytics/Analytics';
import { CriteoService } from '../analytics/CriteoService';
import { addToCart } from '../cart/cartMutations';
import { Svg } from '../components/pictures/Svg';
import { NavigationService } from '../navigation/NavigationService';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { fetchOrder, setOpenOrder } from '../orders/ordersActions';
import { told } from '../platform/stand-ins/told';
import type { ProductRecord } from '../products/ProductRecord';
import { setContext } from '../shopping/contextActions';
import { store } from '../state/store';
import { getZarvoProducts } from './getZarvoProducts';
import { ProductCard } from './ProductCard';

// A phone's screen reader gets the tile's label alone; these tests look at the tile.
configure({ defaultIncludeHiddenElements: true });

const [MILK, OAT_MILK, BANANAS, EGGS, RICE_CAKES] = [10001, 10002, 10004, 10009, 10011];
const [LAGER, CEREAL] = [10017, 10023];
const OPEN_ORDER = 100219;
const [SHIRT, RED_SHIRT, BLUE_SHIRT, GRAY_SOCKS] = [10007, 10101, 10105, 10121];

const push = jest.spyOn(NavigationService, 'push').mockImplementation(NOOP);
const sendBeacon = jest.spyOn(CriteoService, 'sendBeacon').mockReturnValue(undefined);
const announce = jest.mocked(AccessibilityInfo.announceForAccessibility);
beforeEach(jest.clearAllMocks);

type Props = Omit<ComponentProps<typeof ProductCard>, 'product'>;
/** As Ana, whose cart holds two of milk, three bananas and the last rice cakes. */
async function showTile(
  id: number,
  { part, route, ...props }: Props & { part?: Partial<ProductRecord>; route?: string } = {},
) {
  const world = await openApp('ana@example.com');
  const [product] = await act(() => getZarvoProducts([id]));
  await showScreen(
    <Analytics source="Search" grid_index={4}>
      <ProductCard product={{ ...product!, ...part }} testID="tile" {...props} />
    </Analytics>,
    route,
  );
  told.analytics = [];
  return world;
}
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByLabelText(name)));
const pressTile = () => fireEvent.press(screen.getByTestId('tile'));
const isOpen = () => screen.queryByLabelText(/^Remove /) !== null;
const hasBin = () =>
  screen.UNSAFE_queryAllByType(Svg).some(({ props }) => /trash/.test(props.name));
const events = () => told.analytics!.flatMap(([kind, name]) => (kind === 'track' ? name : []));

test('the plus adds at once, stays open while it is used, and tells the advertiser of the first piece only', async () => {
  const showShelf = jest.fn();
  const part = { beacons: { onClickBeacon: '//ads/click' } };
  await showTile(OAT_MILK, { part, showShelf, rowIndex: 2 });
  await press('Add 1 Oat milk to Cart');
  expect(hasBin()).toBe(true);
  await pass(2);
  await press('Add 1 Oat milk to Cart');
  await pass(2);
  expect([isOpen(), hasBin()]).toEqual([true, false]);
  await pass(1);
  expect(isOpen()).toBe(false);
  expect(screen.getByLabelText('Adjust quantity: Oat milk')).toHaveTextContent('2');

  expect(sendBeacon.mock.calls).toEqual([['//ads/click']]);
  expect(showShelf).toHaveBeenLastCalledWith({ productKey: OAT_MILK, shelfIndex: 2 });
  expect(announce).toHaveBeenCalledWith('Added 1 Oat milk to Cart');
  expect(events().filter((name) => name === 'Search Product Added To Cart')).toHaveLength(2);
});

test('one message tells of all products whose steps are taken back, also to a screen reader', async () => {
  const world = await showTile(OAT_MILK);
  const [eggs] = await act(() => getZarvoProducts([EGGS]));
  world.faults.push({ match: 'CART_ADD', status: 422, times: 0 });
  await press('Add 1 Oat milk to Cart');
  await showScreen(<ProductCard product={eggs!} />);
  await press(/^Add /);
  await press(/^Add /);
  await pass(1);
  expect(store.getState().toast).toMatchObject({
    visible: true,
    toastProps: { names: ['Oat milk', eggs!.name] },
    toastQueue: [],
  });
  expect(announce).toHaveBeenLastCalledWith(expect.stringMatching(/Oat milk, .*eggs/i));
});

test.each([
  ['Oat milk', OAT_MILK, ['Added 1 Oat milk to Order']],
  ['Lager, whose terms are not accepted yet,', LAGER, []],
])('in an open order %s is said to be added once it is', async (_, id, said) => {
  await showTile(id);
  act(() => {
    store.dispatch(setOpenOrder(OPEN_ORDER));
    store.dispatch(fetchOrder(OPEN_ORDER));
    store.dispatch(setContext('Order'));
  });
  await pass(1);
  await press(/^Add 1 .* to Order$/);
  expect(announce.mock.calls.flat()).toEqual(said);
});

test('a quantity only opens at its first press; the unit follows it, and the last piece closes the pill', async () => {
  await showTile(BANANAS);
  await press('Adjust quantity: Bananas');
  expect(screen.getByText('3 bananas')).toBeOnTheScreen();
  expect(events()).toEqual([]);
  await press(/^Remove /);
  await press(/^Remove /);
  expect(screen.getByText('1 banana')).toBeOnTheScreen();
  expect(hasBin()).toBe(true);
  await press(/^Remove /);
  expect(isOpen()).toBe(false);
  expect(events()).toContain('Search Product Removed From Cart');
});

test('one tap too many on the bin does not open the product', async () => {
  await showTile(RICE_CAKES);
  await press(/^Adjust /);
  const tapAt = (timeStamp: number) => ({ timeStamp, nativeEvent: { pageX: 80, pageY: 140 } });
  await act(async () => fireEvent.press(screen.getByLabelText(/^Remove /), tapAt(1000)));
  fireEvent.press(screen.getByTestId('tile'), tapAt(1200));
  expect(push).not.toHaveBeenCalled();
  fireEvent.press(screen.getByTestId('tile'), tapAt(2000));
  expect(push).toHaveBeenCalledTimes(1);
});

test('a refused add closes the pill and leaves the plus', async () => {
  const world = await showTile(OAT_MILK);
  world.faults.push({ match: 'CART_ADD', status: 422 });
  await press(/^Add /);
  await pass(1);
  expect(isOpen()).toBe(false);
  expect(screen.getByTestId('tile').props.accessibilityLabel).toMatch('0 in Cart');
});

test('the limit shows in place of the badge while the pill is open, and stops the plus', async () => {
  await showTile(EGGS, { part: { featured: true, low_stock: true } });
  await press(/^Add /);
  await press(/^Add /);
  expect(screen.getByText('3')).toBeOnTheScreen();
  expect(screen.getByText('Limit: 3')).toBeOnTheScreen();
  expect(screen.getByLabelText(/^Add /)).toBeDisabled();
  await pass(3);
  expect(screen.queryByText('Limit: 3')).toBeNull();
  expect(screen.getByText('Featured')).toBeOnTheScreen();
});

test('a screen reader is told of the limit when a step reaches it, and adds nothing beyond', async () => {
  const onIncrementCallback = jest.fn();
  await showTile(EGGS, { onIncrementCallback });
  const nativeEvent = { actionName: 'increment' };
  const toldOfLimit = [];
  for (let swipes = 0; swipes < 3; swipes++) {
    announce.mockClear();
    await act(async () =>
      fireEvent(screen.getByTestId('tile'), 'accessibilityAction', { nativeEvent }),
    );
    toldOfLimit.push(announce.mock.calls.flat().includes('Product limit reached.'));
  }
  expect(toldOfLimit).toEqual([false, true, true]);
  expect(onIncrementCallback).toHaveBeenCalledTimes(2);
  expect(screen.getByTestId('tile').props.accessibilityRole).toBe('adjustable');
});

test('an open pill keeps the page shut, until it goes with the last piece of what is out of stock', async () => {
  const onPressCallback = jest.fn();
  await showTile(RICE_CAKES, { onPressCallback, part: { low_stock: true, for_you: true } });
  expect(screen.getByText('Low stock')).toBeOnTheScreen();
  await press(/^Adjust /);
  pressTile();
  expect(push).not.toHaveBeenCalled();
  expect(onPressCallback).toHaveBeenCalled();
  expect(events()).toEqual(['Search Product Clicked']);

  await press(/^Remove /);
  expect(screen.getByText('Out of stock')).toBeOnTheScreen();
  expect(screen.getByText('For you')).toBeOnTheScreen();
  expect(screen.queryByLabelText(/^Add /)).toBeNull();
  await pass(1);
  pressTile();
  expect(push).toHaveBeenCalledWith('ProductDetails', { product: expect.anything() });
});

test('a double tap on a product page opens one more page above it', async () => {
  await showTile(MILK, { route: 'ProductDetails' });
  pressTile();
  pressTile();
  const product = expect.objectContaining({ id: MILK, quantity: 2 });
  expect(push.mock.calls).toEqual([
    ['ProductDetails', { product, fromShelf: true, key: `id-${MILK}` }],
  ]);
});

test('in selection mode a press chooses, and nothing can be added', async () => {
  const productDeselected = jest.fn();
  await showTile(MILK, {
    isSelectionMode: true,
    selected: true,
    productDeselected,
    ignoreAnalytics: true,
  });
  expect(screen.getByTestId('tile').props.accessibilityState.checked).toBe(true);
  expect(screen.queryByLabelText(/^Adjust /)).toBeNull();
  pressTile();
  expect(productDeselected).toHaveBeenCalledWith(expect.objectContaining({ id: MILK }));
  expect([push.mock.calls, events()]).toEqual([[], []]);
});

test('a coupon that expires while its product is in the cart promises nothing more', async () => {
  await showTile(CEREAL);
  screen.getByText('Coupon applied');
  jest.setSystemTime(Date.now() + 2 * DAY);
  await press('Adjust quantity: Cereal');
  await press('Add 1 Cereal to Cart');
  await pass(3);
  expect(screen.queryAllByLabelText(/Coupon/)).toEqual([]);
});

test('the chip of a coupon opens it, and says where the tile lies', async () => {
  const coupon = { coupon_id: 'c-1', indicatorTitle: 'Save $1.00' };
  await showTile(OAT_MILK, { coupon });
  expect(screen.getByTestId('tile').props.accessibilityLabel).toMatch(
    /Unclipped Coupon Save \$1.00$/,
  );
  await press('Unclipped Coupon Save $1.00');
  expect(push).toHaveBeenCalledWith('CouponDetailsActionSheetOrModal', {
    coupon_id: 'c-1',
    product: expect.objectContaining({ id: OAT_MILK }),
  });
  expect(told.analytics).toEqual([
    ['track', 'Promotion Clicked', expect.objectContaining({ grid_index: 4, coupon: 'c-1' })],
  ]);
});

test.each([SHIRT, RED_SHIRT])(
  'shirt %i counts all colours, and its plus opens the picker',
  async (id) => {
    const lines = [RED_SHIRT, BLUE_SHIRT].map((product_id) => ({ product_id, qty: 2, note: '' }));
    await openApp('ana@example.com', { customers: { 1001: { carts: { 101: lines } } } });
    const [shirt] = await act(() => getZarvoProducts([id]));
    await showScreen(<ProductCard product={shirt!} testID="tile" />);
    expect(screen.getByText('5 colors')).toBeOnTheScreen(); // white has no swatch
    expect(screen.getByLabelText(/^Adjust /)).toHaveTextContent('4');
    expect(screen.getByTestId('tile').props.accessibilityLabel).toMatch('4 in Cart');
    await press(/^Adjust /);
    expect(isOpen()).toBe(false);
    expect(push).toHaveBeenCalledWith('VariationPickerActionSheetOrModal', expect.anything());
  },
);

test('a shirt whose family comes without a list of its colours counts itself', async () => {
  await openApp('ana@example.com');
  const [shirt] = await act(() => getZarvoProducts([RED_SHIRT]));
  const parent = { ...shirt!.parent!, variationProducts: [], variationDimensions: [] };
  await showScreen(<ProductCard product={{ ...shirt!, parent }} testID="tile" />);
  await act(() => addToCart({ product: shirt! }));
  expect(screen.getByTestId('tile').props.accessibilityLabel).toMatch('1 in Cart');
});

test('the price stands first, or last where the experiment says so', async () => {
  const texts = () =>
    screen.getAllByText(/^\$5|colors$|^1 pair/).map(({ children }) => children[0]);
  await showTile(GRAY_SOCKS);
  expect(texts()).toEqual(['$5.00', '+ 4 colors', '1 pair']);
  const variations = { 'e2e-poc-experiment2': { value: 'bottom' } };
  queryClient.setQueriesData({ queryKey: [QUERIES.TAMBERLYN_EXPERIMENTS] }, variations);
  await pass(1);
  expect(texts()).toEqual(['+ 4 colors', '1 pair', '$5.00']);
});

test('no other tile is drawn again by an add, nor by the read of the cart after it', async () => {
  await openApp('ana@example.com');
  const products = await act(() => getZarvoProducts([OAT_MILK, MILK, EGGS, RED_SHIRT]));
  const drawn = new Set<string>();
  await showScreen(
    products.map((product) => (
      <Profiler key={product.key} id={product.name} onRender={(name) => drawn.add(name)}>
        <ProductCard product={product} />
      </Profiler>
    )),
  );
  drawn.clear();
  await press('Add 1 Oat milk to Cart');
  await pass(4);
  expect([...drawn]).toEqual(['Oat milk']);
});
