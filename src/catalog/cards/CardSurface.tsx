import { useTrackProduct } from '../../analytics/useTrackProduct';
import { PRODUCT_EVENTS } from '../../analytics/vocabulary';
import { HAS_NAMED_ACTIONS } from '../../components/accessibility/HAS_NAMED_ACTIONS';
import { useSetLastAccessibilityFocusRef } from '../../components/accessibility/useSetLastAccessibilityFocusRef';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { cls } from '../../components/theme/classes';
import { RING_INSIDE } from '../../components/theme/RING_INSIDE';
import type { CouponRecord } from '../../coupons/CouponRecord';
import { openCouponDetails } from '../../coupons/openCouponDetails';
import { announce } from '../../platform/accessibility';
import { isAtLimit } from '../../products/availability';
import type { ProductRecord } from '../../products/ProductRecord';
import { roundQuantity } from '../../products/quantities';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { openInstructions, openVariationPicker } from './openFromCard';
import { countInUnits } from './quick-add/shortUnitLabel';
import { buildProductCardA11yLabel } from './spoken/buildProductCardA11yLabel';
import {
  type CardA11yOptions,
  type ExtraAction,
  getProductCardA11yActions,
} from './spoken/getProductCardA11yActions';
import type { CardLine } from './useCardLine';

/** What a screen may ask of a tile and of a row alike. */
export interface CardOptions {
  /** A press chooses the product, or lets it go, and opens nothing. */
  isSelectionMode?: boolean;
  selected?: boolean;
  productSelected?: (product: ProductRecord) => void;
  productDeselected?: (product: ProductRecord) => void;
  /** Only the service that knows which advertisement brought the customer hears of a press. */
  ignoreAnalytics?: boolean;
  extraAction?: ExtraAction;
  testID?: string;
}
export interface CardSurfaceProps extends CardOptions {
  line: CardLine;
  /** What a press does outside selection mode. */
  open: () => void;
  /** After every press, whatever it did. */
  onPressCallback?: () => void;
  /** Before an add by the screen reader's action. */
  onIncrement?: () => void;
  coupon?: Partial<CouponRecord>;
  couponAllyText?: string;
  isPromotionHidden?: boolean;
  substitute?: ProductRecord | null;
  doNotSub?: boolean;
  isHealthyChoiceCustomer?: boolean;
  /** In place of the card's own actions and role. */
  customA11yOptions?: CardA11yOptions;
}

/** The button that lies behind a card's content. */
export function CardSurface(props: CardSurfaceProps) {
  const { line, open, coupon, isSelectionMode, selected = false, ignoreAnalytics } = props;
  const { product, context } = line;
  const track = useTrackProduct();
  const [ref, returnFocusHere] = useSetLastAccessibilityFocusRef();

  const select = (isSelected: boolean) =>
    (isSelected ? props.productSelected : props.productDeselected)?.(product);
  const press = useOneShot(() => {
    track(PRODUCT_EVENTS.CLICKED, { ignoreAnalytics });
    if (isSelectionMode) select(!selected);
    else open();
    props.onPressCallback?.();
  });

  const label = buildProductCardA11yLabel({
    ...props,
    product,
    formatQuantity: () => format(TEXT.PRODUCT_CARD_A11Y_QUANTITY, countInUnits(product), context),
  });
  const { accessibilityRole, ...actions } =
    props.customA11yOptions ??
    getProductCardA11yActions({
      product,
      coupon,
      selected,
      isSelectionMode,
      increment: () => addWithinLimit(line, props.onIncrement),
      decrement: line.decrement,
      onPress: open,
      openInstructions: () => openInstructions(product),
      openCouponActionSheet: openCouponDetails,
      openVariationPicker: () => openVariationPicker(product),
      handleSelectionChanged: select,
      extraAction: props.extraAction,
      setLastAccessibilityFocusRefCallback: returnFocusHere,
    });
  const choice = HAS_NAMED_ACTIONS ? { 'aria-checked': selected } : { selected };

  return (
    <Touchable
      ref={ref}
      testID={props.testID}
      role={accessibilityRole}
      aria-label={label}
      {...actions}
      {...(isSelectionMode && choice)}
      onPress={press}
      style={[cls('absolute-fill br2'), RING_INSIDE]}
    />
  );
}

/** Who cannot see the grey plus is told of the limit: on reaching it, and at each try beyond it. */
function addWithinLimit({ product, step, increment }: CardLine, onIncrement?: () => void) {
  if (!isAtLimit(product)) {
    onIncrement?.();
    increment();
  }
  const quantity = roundQuantity(product.quantity + step);
  if (product.quantity > 0 && isAtLimit({ ...product, quantity }))
    announce(TEXT.PURCHASE_LIMIT_ACCESSABILITY_LABEL);
}
