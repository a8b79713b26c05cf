/*
 * Lays out the two quantity buttons around a readout of the amount, all drawn from the cart line
 * handed in. It changes no quantity itself: presses go up through onAdd and onRemove, and the new
 * amount comes back down in the line. Its only own memory is whether one of its buttons holds the
 * focus, so that the parent can move the focus on when the stepper goes away.
 */
import { type Ref, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useMount } from '../../components/hooks/useMount';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { isAtLimit } from '../../products/availability';
import { format } from '../../text/format';
import { pluralize } from '../../text/pluralize';
import { TEXT } from '../../text/TEXT';
import type { CardLine } from '../cards/useCardLine';
import { QuantityButton } from './QuantityButton';

interface StepperProps {
  line: CardLine;
  isOrder: boolean;
  plus: Ref<View>;
  onAdd: () => void;
  onRemove: () => void;
  /** It went away with the focus in it, as when the server refuses the first add. */
  onFocusLost: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Minus, the quantity with its unit, and plus. */
export function Stepper({
  line,
  isOrder,
  plus,
  onAdd,
  onRemove,
  onFocusLost,
  style,
}: StepperProps) {
  const { product, context, step } = line;
  const { quantity } = product;
  // A ref and not state: it is read only on leaving, and a change of focus needs no new render.
  const hasFocus = useRef(false);
  // The returned function runs on unmount. It may hold the onFocusLost of an earlier render, which
  // suits Quantity's handler because that reaches its button through a ref.
  useMount(() => () => {
    if (hasFocus.current) onFocusLost();
  });
  // Both buttons share one focus flag, so moving from one to the other relies on the blur arriving
  // before the focus.
  const button = {
    context,
    quantity,
    quantityIncrementValue: step,
    onFocus: () => (hasFocus.current = true),
    onBlur: () => (hasFocus.current = false),
  };
  const place = isOrder ? TEXT.SHOPPING_CART_IN_ORDER_LABEL : TEXT.SHOPPING_CART_IN_CART_LABEL;
  // The spoken amount: with a unit label the normalized quantity and that unit, otherwise the
  // plain quantity as a number of products.
  const counted = product.unitLabel
    ? `${product.normalizedQuantity} ${product.unitLabel}`
    : pluralize(quantity, TEXT.QUANTITY_A11Y_PRODUCT);

  return (
    <View style={[cls('flx-row asc wp100 br2 bg-GREY_1'), ROW, style]}>
      <QuantityButton {...button} action="remove" onPress={onRemove} />
      <View
        accessible
        role="group"
        aria-label={format(TEXT.PRODUCT_CARD_A11Y_QUANTITY, counted, context)}
        style={cls('flx-i jcc ph2')}
      >
        <Text numberOfLines={1} style={cls('tc f_b1 GREY_9')}>
          <Text style={cls('f_t2')}>{product.normalizedQuantity}</Text> {product.unitLabel || place}
        </Text>
      </View>
      <QuantityButton
        {...button}
        ref={plus}
        action="add"
        disabled={isAtLimit(product)}
        onPress={onAdd}
      />
    </View>
  );
}
const ROW = { maxWidth: 500, height: 48 };
