import type { AccessibilityActionEvent, AccessibilityActionInfo } from 'react-native';
import { ACCESSIBILITY_ACTIONS } from '../../../config/constants';
import type { CouponRecord } from '../../../coupons/CouponRecord';
import { announce } from '../../../platform/accessibility';
import { isOutOfStockNow } from '../../../products/availability';
import { isVariationParent } from '../../../products/productKinds';
import type { ProductRecord } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';

export interface CardA11yOptions {
  accessibilityActions: AccessibilityActionInfo[];
  onAccessibilityAction: (event: AccessibilityActionEvent) => void;
  accessibilityRole: 'button' | 'adjustable';
}
/** What a screen offers beside the card's own actions. */
export interface ExtraAction {
  label: string;
  run: () => void;
}
interface Card {
  product: ProductRecord;
  coupon?: Partial<CouponRecord>;
  selected?: boolean;
  isSelectionMode?: boolean;
  increment: () => void;
  decrement: () => void;
  onPress: () => void;
  openInstructions?: () => void;
  openCouponActionSheet?: (of: { coupon: Partial<CouponRecord>; product: ProductRecord }) => void;
  handleSelectionChanged?: (isSelected: boolean) => void;
  openVariationPicker?: () => void;
  extraAction?: ExtraAction;
  /** Brings the focus back to the card, after an action that leaves the screen. */
  setLastAccessibilityFocusRefCallback?: () => void;
}
type Action = AccessibilityActionInfo & { run?: () => void };

/** What a phone's screen reader can do with a product's card. */
export function getProductCardA11yActions(card: Card): CardA11yOptions {
  const actions = card.isSelectionMode ? selecting(card) : shopping(card);
  return {
    accessibilityActions: actions.map(({ name, label }) => (label ? { name, label } : { name })),
    onAccessibilityAction: ({ nativeEvent }) =>
      actions.find(({ name }) => name === nativeEvent.actionName)?.run?.(),
    accessibilityRole:
      isOutOfStockNow(card.product) || card.product.parent ? 'button' : 'adjustable',
  };
}

const selecting = ({ selected, handleSelectionChanged }: Card): Action[] => [
  {
    name: ACCESSIBILITY_ACTIONS.ACTIVATE,
    label: selected
      ? TEXT.PRODUCT_CARD_A11Y_OPTIONS_SELECT_REMOVE
      : TEXT.PRODUCT_CARD_A11Y_OPTIONS_SELECT,
    run: () => handleSelectionChanged?.(!selected),
  },
];

function shopping(card: Card) {
  const { product, coupon = {}, extraAction } = card;
  const { parent, isCustomProduct } = product;
  const isHeld = product.quantity > 0;
  const isThere = !isOutOfStockNow(product);
  const named = (label: string, run?: () => void) => ({ name: label, label, run });
  const leaving = (open?: () => void) => () => {
    open?.();
    card.setLastAccessibilityFocusRefCallback?.();
  };
  const actions: (Action | false | undefined)[] = [
    {
      name: ACCESSIBILITY_ACTIONS.ACTIVATE,
      label: TEXT.PRODUCT_CARD_A11Y_OPTIONS_OPEN_PDP,
      run: isCustomProduct
        ? () => announce(TEXT.PRODUCT_CARD_A11Y_OPTIONS_CUSTOM_PRODUCT)
        : leaving(card.onPress),
    },
    isThere && parent && named(variationsLabel(product), card.openVariationPicker),
    isThere && !parent && { name: ACCESSIBILITY_ACTIONS.INCREMENT, run: card.increment },
    isHeld && !parent && { name: ACCESSIBILITY_ACTIONS.DECREMENT, run: card.decrement },
    isHeld &&
      !isCustomProduct &&
      !isVariationParent(product) &&
      named(TEXT.PRODUCT_CARD_A11Y_OPTIONS_OPEN_INSTRUCTIONS, leaving(card.openInstructions)),
    Object.keys(coupon).length > 0 &&
      named(
        TEXT.PRODUCT_CARD_A11Y_OPTIONS_OPEN_COUPON,
        leaving(() => card.openCouponActionSheet?.({ coupon, product })),
      ),
    extraAction && named(extraAction.label, extraAction.run),
  ];
  return actions.filter((action) => !!action);
}

export const variationsLabel = ({ quantity }: ProductRecord) =>
  quantity > 0
    ? TEXT.PRODUCT_CARD_A11Y_VARIATION_ADJUST_QUANTITY
    : TEXT.PRODUCT_CARD_A11Y_VARIATION_OPTIONS;
