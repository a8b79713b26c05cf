import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PRODUCT_EVENTS } from '../../analytics/vocabulary';
import { WithProductAnalytics } from '../../analytics/WithProductAnalytics';
import { HAS_NAMED_ACTIONS } from '../../components/accessibility/HAS_NAMED_ACTIONS';
import { TextButton } from '../../components/buttons/TextButton';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

const AddButton = WithProductAnalytics(TextButton, PRODUCT_EVENTS.ADD);

// In a narrow window the row reaches under the line's total, where only the quantity stands. If it wraps all the
// same, the touch areas of its two controls must not overlap.
const ROW = { marginRight: -32, rowGap: 28 };

interface ReceiptAddProductProps {
  handleOnPress?: () => void;
  /** The cart holds as much as may be bought. */
  disableAdd?: boolean;
  feedbackMode?: boolean;
  /** "Report issue", or that one was reported. */
  feedback?: ReactNode;
  /** The order's store is the current one. */
  canAddToCart?: boolean;
  outOfStock?: boolean;
  hideAddToCart?: boolean;
}

/** The controls of a receipt line. A phone's screen reader has them as the line's actions. */
export function ReceiptAddProduct({
  handleOnPress = NOOP,
  disableAdd,
  feedbackMode,
  feedback,
  canAddToCart,
  outOfStock,
  hideAddToCart,
}: ReceiptAddProductProps) {
  if (hideAddToCart && !feedbackMode) return null;
  return (
    <View
      aria-hidden={HAS_NAMED_ACTIONS}
      pointerEvents="box-none"
      style={[cls('flx-row flx-wrap aic mt2'), ROW]}
    >
      {feedbackMode && feedback}
      {!hideAddToCart && (
        <AddButton
          text={TEXT.ADD_TO_CART}
          disabled={outOfStock || disableAdd || !canAddToCart}
          onPress={handleOnPress}
        />
      )}
    </View>
  );
}
