import { TEXT } from '../../text/TEXT';
import { textButtonColor, type TextButtonVariant } from '../buttons/buttonLook';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { usePressed } from '../buttons/usePressed';
import { useOneShot } from '../hooks/useOneShot';
import { Icon, type IconProps } from '../icons/Icon';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';

export const HeaderButton = ({ onPress, style, ...props }: TouchableProps) => (
  <Touchable {...props} onPress={useOneShot(onPress)} style={[cls('jcc aic ph3 pv2'), style]} />
);

export interface HeaderIconButtonProps extends Omit<TouchableProps, 'children'> {
  iconName: IconProps['name'];
  size?: number;
  iconColor?: IconProps['color'];
}
export const HeaderIconButton = ({
  iconName,
  size = 24,
  iconColor = 'GREY_9',
  ...props
}: HeaderIconButtonProps) => (
  <HeaderButton {...props}>
    <Icon name={iconName} size={size} color={iconColor} />
  </HeaderButton>
);

interface HeaderTextButtonProps extends Omit<TouchableProps, 'children'> {
  children: string;
  type?: TextButtonVariant;
}
export function HeaderTextButton({
  children,
  type,
  onPressIn,
  onPressOut,
  ...props
}: HeaderTextButtonProps) {
  const [isPressed, follow] = usePressed({ onPressIn, onPressOut });
  const color = textButtonColor({ type, disabled: props.disabled, isPressed });
  return (
    <HeaderButton accessibilityLabel={children} {...props} {...follow}>
      <Text style={[cls('f_bt1'), cls(color)]}>{children}</Text>
    </HeaderButton>
  );
}

/** A form's second "Save", for when the keyboard covers the one at the foot of the page. */
export const HeaderSaveButton = (props: Pick<HeaderTextButtonProps, 'disabled' | 'onPress'>) => (
  <HeaderTextButton {...props} type="primary" announceOnDisabledChange>
    {TEXT.SAVE}
  </HeaderTextButton>
);
