import { useRef } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { CriteoService } from '../../analytics/CriteoService';
import { useTrackProduct } from '../../analytics/useTrackProduct';
import { PRODUCT_EVENTS } from '../../analytics/vocabulary';
import { setFocus } from '../../components/accessibility/setFocus';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { isOutOfStockNow } from '../../products/availability';
import type { ProductRecord } from '../../products/ProductRecord';
import { getIsCurrentContextOrder } from '../../shopping/contextSelectors';
import { TEXT } from '../../text/TEXT';
import { useCardLine } from '../cards/useCardLine';
import { Stepper } from './Stepper';

interface QuantityProps {
  product: ProductRecord;
  /** A variation is still to be chosen: a press calls `onPressDisabled` and adds nothing. */
  disabled?: boolean;
  onPressDisabled?: () => void;
  /** Sends no beacon for a sponsored product. */
  disableCriteo?: boolean;
  /** Of the stepper, and of the button whose place it takes. */
  style?: StyleProp<ViewStyle>;
}

/** "Add to cart", which becomes a stepper once the product is in the cart or the open order. */
export function Quantity({
  product: given,
  disabled = false,
  onPressDisabled,
  disableCriteo,
  style,
}: QuantityProps) {
  const line = useCardLine(given);
  const { product } = line;
  const isOrder = useSelector(getIsCurrentContextOrder);
  const track = useTrackProduct();
  const wideButton = useRef<View>(null);
  const plus = useRef<View>(null);

  const add = () => {
    track(PRODUCT_EVENTS.ADD);
    if (disabled) return onPressDisabled?.();
    line.increment();
    if (product.quantity > 0) return;
    setFocus(plus);
    const beacon = product.beacons?.onClickBeacon;
    if (beacon && !disableCriteo) CriteoService.sendBeacon(beacon);
  };
  const remove = () => {
    track(PRODUCT_EVENTS.REMOVE);
    line.decrement();
    if (product.quantity > line.step) return;
    expectStrayTap(); // one tap too many on the bin would add the product again
    setFocus(wideButton);
  };

  if (!disabled && product.quantity > 0)
    return (
      <Stepper
        {...{ line, isOrder, plus, style }}
        onAdd={add}
        onRemove={remove}
        onFocusLost={() => setFocus(wideButton)}
      />
    );
  return (
    <PrimaryButton
      // The press that follows the missing choice is no double tap, however soon it comes.
      key={disabled ? 'asking' : product.key}
      ref={wideButton}
      text={isOrder ? TEXT.ADD_TO_ORDER : TEXT.ADD_TO_CART}
      disabled={isOutOfStockNow(product)}
      onPress={add}
      style={style}
    />
  );
}
