import { TEXT } from '../../text/TEXT';
import { useOneShot } from '../hooks/useOneShot';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { buttonLook } from './buttonLook';
import { Touchable, type TouchableProps } from './Touchable';
import { usePressed } from './usePressed';

interface PillButtonProps extends Omit<TouchableProps, 'children' | 'selected'> {
  text?: string;
  /** One of `BUTTON_VARIANTS`. */
  type?: string;
  /** Chosen: looks pressed. Pills that cannot be chosen leave it out. */
  active?: boolean;
  alternativePill?: boolean;
  /** Goes on and off with every press, however quick: a second one takes the first back. */
  isMultiSelect?: boolean;
}

export function PillButton({
  text = TEXT.PILL_BUTTON_EDIT,
  type,
  active,
  alternativePill = false,
  isMultiSelect = false,
  style,
  onPress,
  onPressIn,
  onPressOut,
  ...props
}: PillButtonProps) {
  const [isPressed, follow] = usePressed({ onPressIn, onPressOut });
  const pressOnce = useOneShot(onPress);
  const look = buttonLook({ type, disabled: props.disabled, isPressed: isPressed || active });
  const font = isMultiSelect ? 'f_b2 mv1' : alternativePill ? 'f_b2 mv1 ph2' : 'f_bt2';
  return (
    <Touchable
      accessibilityLabel={text}
      {...props}
      {...follow}
      selected={active}
      onPress={isMultiSelect ? onPress : pressOnce}
      style={[cls('br5 aic jcc pv1 layer_1'), { minHeight: 28 }, look.box, style]}
    >
      <Text style={[cls('mh3 tc asc'), cls(font), cls(look.text)]}>{text}</Text>
    </Touchable>
  );
}
