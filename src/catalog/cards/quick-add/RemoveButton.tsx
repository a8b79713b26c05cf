import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import { useTrackProduct } from '../../../analytics/useTrackProduct';
import { PRODUCT_EVENTS } from '../../../analytics/vocabulary';
import { setFocus } from '../../../components/accessibility/setFocus';
import { expectStrayTap } from '../../../components/buttons/isStrayTap';
import { useMount } from '../../../components/hooks/useMount';
import { formatProductAccessibilityLabel } from '../spoken/formatProductAccessibilityLabel';
import type { CardLine } from '../useCardLine';
import { StepButton } from './StepButton';

interface RemoveButtonProps {
  line: CardLine;
  /** Gets the focus when this button goes away with it. */
  plus: RefObject<View | null>;
  onRemoved?: () => void;
}

/** The minus beside a quantity; a bin when its press would empty the line. */
export function RemoveButton({ line, plus, onRemoved }: RemoveButtonProps) {
  const { product, context, step } = line;
  const track = useTrackProduct();
  const isLast = product.quantity <= step;
  const hasFocus = useRef(false);
  useMount(() => () => {
    if (hasFocus.current) setFocus(plus);
  });
  return (
    <StepButton
      label={formatProductAccessibilityLabel(product, 'remove', context, step)}
      icon={isLast ? 'trash' : 'minus'}
      onFocus={() => (hasFocus.current = true)}
      onBlur={() => (hasFocus.current = false)}
      onPress={() => {
        track(PRODUCT_EVENTS.REMOVE);
        line.decrement();
        // The button goes: under the finger lies the card then, or the minus of the next row.
        if (isLast) expectStrayTap();
        onRemoved?.();
      }}
    />
  );
}
