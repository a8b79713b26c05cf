/*
 * Runs a product's coupon block through whole flows with a simulated server: which buttons it
 * offers, how it adds the missing pieces, and what it tracks. `Block` puts the variation picker
 * and the coupon under one `VariationsContext`, so a choice in the first reaches the second.
 * Faults pushed into the world delay or fail a request, and fixed waits then look at the screen
 * before and after the answer. The last test covers the promotion of a product instead.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useSelector } from 'react-redux';
import { asCustomer, requestsTo } from '../../test/asCustomer';
import { showScreen } from '../../test/showScreen';
import { wait } from '../../test/time';
import { tracked } from '../../test/tracked';
import { addToCart } from '../cart/cartMutations';
import { useCart } from '../cart/useCart';
import { getZarvoProducts } from '../catalog/getZarvoProducts';
import { useVariations } from '../catalog/variations/useVariations';
import { VariationPicker } from '../catalog/variations/VariationPicker';
import { VariationsContext } from '../catalog/variations/VariationsContext';
import { told } from '../platform/stand-ins/told';
import type { ProductRecord } from '../products/ProductRecord';
import { ProductDetailPromotionDetails } from '../promotions/ProductDetailPromotionDetails';
import { store } from '../state/store';
import type { ServerCoupon } from './CouponRecord';
import { getCouponById, isKnownCoupon } from './couponsSelectors';
import { normalizeCoupon } from './normalizeCoupon';
import { ProductDetailsCoupon } from './ProductDetailsCoupon';

/**
 * Each is picked for a trait that its test needs: the shirt has variations, the ice cream is out
 * of stock, the corn flakes carry a promotion and the tissues a coupon.
 */
const [SHIRT, ICE_CREAM, CORN_FLAKES, TISSUES] = [10007, 10010, 10019, 10024];
/**
 * The `!` only quiets the type check: an unknown id gives undefined here and fails later, in the
 * test that uses it.
 */
const productOf = async (id: number) => (await getZarvoProducts([id]))[0]!;
/**
 * Keeps the order of the screen, so comparing it with a plain array checks the order as well.
 */
const buttons = () => screen.getAllByRole('button').map((one) => one.props.accessibilityLabel);
/**
 * The wait lets short work finish, but is shorter than the delays of 3000 used below: such a
 * request is still open when this returns.
 */
async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait(1100);
}

const FOR_FIVE: ServerCoupon = {
  coupon_id: 'c-1',
  face_value: 100,
  clipped_at: '2025-01-01',
  completion_percent: 0,
  applied_product_quantity: 5,
  items_upc12: ['1'],
};
/** With the product's coupon from the wallet, unless one is given. */
function Block({ product, given }: { product: ProductRecord; given?: Partial<ServerCoupon> }) {
  useCart();
  // Read even when `given` replaces it, since a hook cannot be called conditionally.
  const held = useSelector(getCouponById(product.coupon_id));
  // `given` is laid over `FOR_FIVE`, so `{}` means a clipped coupon for five with nothing counted.
  const coupon = given ? normalizeCoupon({ ...FOR_FIVE, ...given }) : held;
  return (
    <VariationsContext value={useVariations(product)}>
      <VariationPicker />
      {isKnownCoupon(coupon) && <ProductDetailsCoupon coupon={coupon} product={product} />}
    </VariationsContext>
  );
}

/**
 * One entry for each piece: `counted(3)` gives [1, 1, 1].
 */
const counted = (pieces: number) => ({ qualified_product_ids_in_order: Array(pieces).fill(1) });
// A row holds the coupon's fields, the pieces put into the cart, the buttons expected besides the
// terms, and the label of the numbered marks if there are any. For five needed and one in the cart
// the pill offers 4. With three counted as well it offers 5 - 3 = 2: the one in the cart is not
// taken off on top. From five in the cart on, no pill is expected.
test.each<[Partial<ServerCoupon>, number, string[], string?]>([
  [{ clipped_at: null }, 0, ['Clip']],
  [{ applied_product_quantity: 1 }, 0, ['See all eligible items']],
  [{ applied_product_quantity: 1, items_upc12: undefined }, 0, []],
  [{ applied_product_quantity: 3, ...counted(1) }, 0, ['Mix and match'], '1 out of 3 in the cart'],
  [{}, 1, ['Mix and match', 'Add 4 to Cart']],
  [counted(3), 1, ['Mix and match', 'Add 2 to Cart']],
  [{}, 5, ['Mix and match']],
  [{}, 6, ['Mix and match']],
  [{ completion_percent: 100, ...counted(5) }, 0, ['Mix and match'], 'Coupon completed'],
])('a coupon for five with %j and %i in the cart offers %j', async (...row) => {
  const [given, quantity, offered, marks] = row;
  await asCustomer('dee@example.com');
  const product = await productOf(TISSUES);
  await showScreen(<Block product={product} given={given} />);
  // Added after the block is drawn, so the pill has to follow a cart that changes under it.
  if (quantity) await act(() => addToCart({ product, quantity }));
  await wait(1100);
  // Sets leave order and repeats out of the comparison.
  expect(new Set(buttons())).toEqual(new Set(['Coupon terms', ...offered]));
  // No marks give undefined, which matches a row without a fourth value.
  expect(screen.queryByRole('img')?.props['aria-label']).toBe(marks);
});

test('the pill is gone at once, and the title follows the recalculation, seen once each', async () => {
  const world = await asCustomer('ana@example.com');
  // Emptied before drawing, so that the views tracked at the end are those of this screen.
  told.analytics = [];
  await showScreen(<Block product={await productOf(TISSUES)} />);
  // Holds the recalculation back beyond the wait in `press`: the first check sees the cart changed
  // while the coupon's progress is still the old one.
  world.faults.push({ match: 'COUPONS_CALCULATE', delay_ms: 3000 });
  await press('Add 5 to Cart');
  expect(buttons()).toEqual(['Coupon terms', 'Mix and match']);
  await wait(4000);
  expect(screen.getByRole('progressbar', { value: { now: 100 } })).toBeTruthy();
  // An array must match in length too, so a title tracked twice would fail here.
  expect(tracked('Promotion Viewed')).toMatchObject([
    { name: 'Buy 5, Get $2.00 Off', coupon: 'c-103' },
    { name: '-$2.00 applied at checkout' },
  ]);
});

test('with other products counted, the rest is offered once, and again only if the add fails', async () => {
  const world = await asCustomer('dee@example.com');
  await showScreen(<Block product={await productOf(TISSUES)} given={counted(3)} />);
  // The request stays open for 3000 and then fails. The check after `press` falls into the open
  // time, the one after 4000 more comes when the failure is known.
  world.faults.push({ match: 'CART_ADD', status: 500, delay_ms: 3000 });
  await press('Add 2 to Cart');
  expect(buttons()).toEqual(['Coupon terms', 'Mix and match']);
  await wait(4000);
  expect(buttons()).toContain('Add 2 to Cart');
});

test('the pill asks for the missing choice, and then adds that variation', async () => {
  const world = await asCustomer('dee@example.com');
  const shirt = await productOf(SHIRT);
  // This quantity and note belong to the opened product and must not reach the cart: the last
  // check expects 5 pieces and an empty note.
  await showScreen(<Block product={{ ...shirt, quantity: 2, note: 'Not mine' }} given={{}} />);
  await press('Add 5 to Cart');
  expect(store.getState().toast.toastProps.text).toBe('Please select a color');
  await press(/^Blue option/, 'radio');
  await press('Add 5 to Cart');
  expect(store.getState().toast.toastProps.text).toBe('Please select a size');
  // Neither press may have sent anything while a choice was missing.
  expect(requestsTo(world, 'CART_ADD')).toEqual([]);

  await press('Size M', 'radio');
  // Making the last choice also takes down the toast that asked for it.
  expect(store.getState().toast.visible).toBe(false);
  await press('Add 5 to Cart');
  const { product_id } = shirt.parent!.variationProducts.find(
    ({ color, size }) => color === 'Blue' && size === 'M',
  )!;
  expect(world.customers[1004]!.carts?.[101]).toMatchObject([{ product_id, qty: 5, note: '' }]);
});

test('what is out of stock cannot be added for a coupon', async () => {
  await asCustomer('dee@example.com');
  await showScreen(<Block product={await productOf(ICE_CREAM)} given={{}} />);
  expect(screen.getByRole('button', { name: 'Add 5 to Cart' })).toBeDisabled();
});

test("the store's promotion takes the place of the product's copy", async () => {
  await asCustomer('dee@example.com');
  const copy = (await productOf(CORN_FLAKES)).promotion!;
  const onPress = jest.fn();
  told.analytics = [];
  await showScreen(
    <ProductDetailPromotionDetails promotion={copy} onPress={onPress} />,
    'ProductDetails',
  );
  expect(screen.getByText(copy.display_name)).toBeTruthy();

  // Differs from the copy in name only, so the new name on the screen proves that the store's
  // promotion is used.
  const live = { ...copy, display_name: 'Spend $5 more' };
  act(() => void store.dispatch({ type: 'FETCH_AVAILABLE_PROMOTIONS_SUCCESS', payload: [live] }));
  await press(/^Product promotion: Spend \$5 more\. Mix and match eligible items\. View other/);
  expect(onPress.mock.calls).toEqual([
    [{ ...live, is_on_sale_category: false, is_marketing_category: true }],
  ]);
  // One view, under the first name: the change of name does not count as another, while the click
  // carries the new one.
  expect([tracked('Promotion Viewed'), tracked('Promotion Clicked')]).toMatchObject([
    [{ name: copy.display_name, promotion_location: 'productdetails' }],
    [{ name: 'Spend $5 more', promotion_location: 'productdetails' }],
  ]);
});
