import { useOneShot } from '../hooks/useOneShot';
import { Icon, type IconName } from '../icons/Icon';
import { Text, type TextProps } from '../text/Text';
import { cls } from '../theme/classes';
import { textButtonColor, type TextButtonVariant } from './buttonLook';
import { Touchable, type TouchableProps } from './Touchable';
import { usePressed } from './usePressed';

interface TextButtonProps extends Omit<TouchableProps, 'children'> {
  text: string;
  iconName?: IconName;
  type?: TextButtonVariant;
  textProps?: TextProps;
}

/** A button that is nothing but its text, perhaps with an icon before it. */
export function TextButton({
  text,
  iconName,
  type,
  textProps,
  style,
  onPress,
  onPressIn,
  onPressOut,
  ...props
}: TextButtonProps) {
  const [isPressed, follow] = usePressed({ onPressIn, onPressOut });
  const color = textButtonColor({ type, disabled: props.disabled, isPressed });
  return (
    <Touchable
      accessibilityLabel={text}
      testID={`text-button-${text}`}
      {...props}
      {...follow}
      onPress={useOneShot(onPress, text)}
      style={[cls('flx-row aic'), style]}
    >
      {iconName && <Icon name={iconName} size={18} color={color} style={cls('mr2')} />}
      <Text {...textProps} style={[cls('f_bt2'), cls(color), { flexShrink: 1 }, textProps?.style]}>
        {text}
      </Text>
    </Touchable>
  );
}
