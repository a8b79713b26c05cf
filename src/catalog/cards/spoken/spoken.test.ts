import type { AccessibilityActionEvent } from 'react-native';
import { normalizeProduct } from '../../../products/normalizeProduct';
import type {
  ProductPromotion,
  ProductRecord,
  VariationParent,
} from '../../../products/ProductRecord';
import { buildProductCardA11yLabel } from './buildProductCardA11yLabel';
import { createSizeA11yLabel } from './createSizeA11yLabel';
import { formatProductAccessibilityLabel } from './formatProductAccessibilityLabel';
import { getProductCardA11yActions } from './getProductCardA11yActions';

const milk = (part?: Partial<ProductRecord>): ProductRecord => ({
  ...normalizeProduct({ product_id: 1, name: 'Milk', product_type: 'normal', price: 3.5 }),
  ...part,
});
const two = { quantity: 2, normalizedQuantity: 2 };
const parent = {
  variationProducts: [{ product_id: 1 }],
  variationDimensions: [{}],
} as VariationParent;

test.each([
  ['16 oz', '16 ounces'],
  ['1 lb', '1 pound'],
  ['0.5 gal', '0.5 gallon'],
  ['2 fl oz', '2 fluid ounces'],
  ['~1.50 lb', 'approximately 1.5 pounds'],
  ['12+ ct', '12 or more count'],
  ['2-3 lb', '2-3 pounds'],
  ['6 x 12 oz', '6 by 12 ounces'],
  ['1 x 12 oz', '1 by 12 ounce'],
  ['per lb', 'per pound'],
  ['16 oz, or, 1 lb', '16 ounces, or, 1 pound'],
  ['24 ct; 2 pk', '24 count, 2 pack'],
  ['SM/MED', 'small to medium'],
  ['oz', 'ounce'],
  ['16oz', '16oz'],
  ['A+ eggs', 'A+ eggs'],
])('the size "%s" is spoken as "%s"', (size, spoken) => {
  expect(createSizeA11yLabel(size)).toBe(spoken);
});

const promotion = { display_title: 'Spend $25' } as ProductPromotion;
const couponAllyText = 'Clipped Coupon Save $1.00';
test.each([
  [{ product: milk({ size: '1 gal' }) }, 'Milk. 1 gallon. $3.50. 0'],
  [
    { product: milk({ onSale: true, salePrice: 3, bought: true, bogo: true, featured: true }) },
    'Milk. On sale for $3.00. Original price $3.50. Buy Again. Buy one, get one free. Featured. 0',
  ],
  [{ product: milk({ low_stock: true, for_you: true }) }, 'Milk. $3.50. Low stock. For you. 0'],
  [{ product: milk({ outOfStock: true }), couponAllyText }, 'Milk. Out of stock'],
  [{ product: milk({ outOfStock: true, ...two }) }, 'Milk. $3.50. 2'],
  [{ product: milk({ isCustomProduct: true, ...two }) }, 'Special Request. Milk. 2'],
  [{ product: milk(), isHealthyChoiceCustomer: true }, 'Milk. $3.50. Healthy Choice Ineligible. 0'],
  [{ product: milk(), couponAllyText }, `Milk. $3.50. 0. ${couponAllyText}`],
  [{ product: milk({ promotion }), couponAllyText }, 'Milk. $3.50. 0. Spend $25'],
  [{ product: milk({ promotion }), isPromotionHidden: true }, 'Milk. $3.50. 0'],
  [{ product: milk({ purchaseLimit: 3 }), couponAllyText }, 'Milk. $3.50. 0. Limit: 3'],
  [
    { product: milk({ note: 'Cold' }), substitute: milk({ name: 'Oat milk' }) },
    'Milk. $3.50. 0. Instructions. Backup - Oat milk. Note - Cold',
  ],
  [
    { product: milk(), doNotSub: true, isSelectionMode: true, selected: true },
    'Milk. $3.50. 0. Instructions. Backup - Do not sub. selected',
  ],
])('a card is spoken with all that it shows (%#)', (card, label) => {
  expect(buildProductCardA11yLabel(card)).toBe(label);
});

const byWeight = { type: 'by weight' };
const inPieces = (...descriptionLabels: string[]) => ({ hasCustomLabel: true, descriptionLabels });
const wedges = { ...byWeight, ...inPieces('wedge', 'wedges'), unitWeight: 0.4 };
test.each([
  [{}, 'add', 1, 'Add 1 Milk to Cart'],
  [{ ...byWeight, quantity: 1 }, 'added', 0.5, 'Added 0.5 lb Milk to Cart'],
  [{ ...byWeight, quantity: 1.5 }, 'remove', 1, 'Remove 1 lb Milk from Cart'],
  [{ ...inPieces('Package', 'Packages'), ...two }, 'removed', 2, 'Removed 2 Pkgs Milk from Cart'],
  [{ ...wedges, quantity: 1.2 }, 'add', 0.4, 'Add 1 wedge Milk to Cart'],
] as const)('a step is spoken with its unit (%#)', (part, action, step, spoken) => {
  expect(formatProductAccessibilityLabel(milk(part), action, 'Cart', step)).toBe(spoken);
});

describe('the actions of a card', () => {
  const coupon = { coupon_id: 'c-1' };
  const handlers = { increment: NOOP, decrement: NOOP, onPress: NOOP };
  const NOTE = 'Add note or backup item';
  const COUPON = 'Open coupon details';

  test.each([
    [{ product: milk() }, 'adjustable', ['increment']],
    [{ product: milk(two), coupon }, 'adjustable', ['increment', 'decrement', NOTE, COUPON]],
    [
      { product: milk({ ...two, isCustomProduct: true }) },
      'adjustable',
      ['increment', 'decrement'],
    ],
    [{ product: milk({ parent }) }, 'button', ['Open available product options']],
    [{ product: milk({ parent, ...two }) }, 'button', ['Adjust quantity', NOTE]],
    [{ product: milk({ parent, ...two, id: 9 }) }, 'button', ['Adjust quantity']],
    [{ product: milk({ outOfStock: true }), coupon }, 'button', [COUPON]],
    [{ product: milk(two), coupon, isSelectionMode: true }, 'adjustable', []],
  ])('are those that can be done (%#)', (card, role, more) => {
    const options = getProductCardA11yActions({ ...handlers, ...card });
    expect(options.accessibilityRole).toBe(role);
    expect(options.accessibilityActions.map(({ name }) => name)).toEqual(['activate', ...more]);
  });

  test.each([
    ['activate', {}, ['details', 'remember']],
    ['activate', { isSelectionMode: true, selected: true }, ['selected false']],
    ['activate', { product: milk({ isCustomProduct: true }) }, []],
    [NOTE, {}, ['note', 'remember']],
    [COUPON, {}, ['coupon', 'remember']],
    ['Adjust quantity', { product: milk({ parent, ...two }) }, ['picker']],
  ])('"%s" does its own thing (%#)', (actionName, card, expected) => {
    const done: string[] = [];
    const { onAccessibilityAction } = getProductCardA11yActions({
      ...handlers,
      product: milk(two),
      coupon,
      onPress: () => done.push('details'),
      openInstructions: () => done.push('note'),
      openCouponActionSheet: () => done.push('coupon'),
      openVariationPicker: () => done.push('picker'),
      handleSelectionChanged: (isSelected) => done.push(`selected ${isSelected}`),
      setLastAccessibilityFocusRefCallback: () => done.push('remember'),
      ...card,
    });
    onAccessibilityAction({ nativeEvent: { actionName } } as AccessibilityActionEvent);
    expect(done).toEqual(expected);
  });
});
