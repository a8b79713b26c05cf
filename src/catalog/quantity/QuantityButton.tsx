/*
 * Draws one of the stepper's two buttons from the action, the quantity and the step. Whatever it
 * does not use itself, such as the ref and the press and focus handlers, passes on to
 * StepperButton. A disabled button is announced by the purchase limit instead of its action.
 */
import { StepperButton } from '../../components/buttons/StepperButton';
import type { TouchableProps } from '../../components/buttons/Touchable';
import { ICONS } from '../../components/icons/ICONS';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

interface QuantityButtonProps extends Pick<
  TouchableProps,
  'ref' | 'disabled' | 'onFocus' | 'onBlur'
> {
  action: 'add' | 'remove';
  /** "Cart" or "Order". */
  context: string;
  quantity: number;
  quantityIncrementValue: number;
  onPress: () => void;
}

/** The square plus or minus of the stepper; a bin when its press would empty the line. */
export function QuantityButton({
  action,
  context,
  quantity,
  quantityIncrementValue,
  ...props
}: QuantityButtonProps) {
  const isAdd = action === 'add';
  // One step or less is emptied by the next press: with a step of 2, a quantity of 2 gives the bin
  // and 4 the minus.
  const removeIcon = quantity <= quantityIncrementValue ? ICONS.TRASH : ICONS.MINUS;
  const label = format(isAdd ? TEXT.QUANTITY_A11Y_ADD_ONE : TEXT.QUANTITY_A11Y_REMOVE_ONE, context);
  return (
    <StepperButton
      {...props}
      icon={isAdd ? ICONS.PLUS : removeIcon}
      aria-label={props.disabled ? TEXT.PURCHASE_LIMIT_ACCESSABILITY_LABEL : label}
    />
  );
}
