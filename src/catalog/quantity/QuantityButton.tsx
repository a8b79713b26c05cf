import { Touchable, type TouchableProps } from '../../components/buttons/Touchable';
import { usePressed } from '../../components/buttons/usePressed';
import { withHaptic } from '../../components/buttons/withHaptic';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { cls } from '../../components/theme/classes';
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

/** The square plus or minus of the stepper; a bin when its press would empty the line. Every press counts. */
export function QuantityButton({
  action,
  context,
  quantity,
  quantityIncrementValue,
  onPress,
  ...props
}: QuantityButtonProps) {
  const [isPressed, follow] = usePressed();
  const look = LOOKS[props.disabled ? 'disabled' : isPressed ? 'pressed' : 'normal'];
  const isAdd = action === 'add';
  const removeIcon = quantity <= quantityIncrementValue ? ICONS.TRASH : ICONS.MINUS;
  const label = format(isAdd ? TEXT.QUANTITY_A11Y_ADD_ONE : TEXT.QUANTITY_A11Y_REMOVE_ONE, context);
  return (
    <Touchable
      {...props}
      {...follow}
      aria-label={props.disabled ? TEXT.PURCHASE_LIMIT_ACCESSABILITY_LABEL : label}
      onPress={withHaptic(onPress)}
      style={[cls('aic jcc ba br2'), { width: 48 }, look.box]}
    >
      <Icon name={isAdd ? ICONS.PLUS : removeIcon} size={24} color={look.icon} />
    </Touchable>
  );
}

const LOOKS = {
  normal: { box: cls('bg-TEAL_LIGHT b--TEAL_DARK'), icon: 'TEAL_DARK' },
  pressed: { box: cls('bg-TEAL b--TEAL'), icon: 'WHITE' },
  disabled: { box: cls('bg-TEAL_LIGHT b--TEAL_LIGHT'), icon: 'WHITE' },
} as const;
