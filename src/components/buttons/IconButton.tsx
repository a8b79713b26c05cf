/*
 * Makes an icon pressable: all props but the icon's own go on to `Touchable`, and the icon is
 * black and 24 in size unless told otherwise.
 */
import { Icon, type IconName } from '../icons/Icon';
import type { Color } from '../theme/colors';
import { Touchable, type TouchableProps } from './Touchable';

interface IconButtonProps extends Omit<TouchableProps, 'children'> {
  iconName: IconName;
  iconColor?: Color;
  size?: number;
}

/** Its `accessibilityLabel` says what it does. */
export const IconButton = ({
  iconName,
  iconColor = 'BLACK',
  size = 24,
  ...props
}: IconButtonProps) => (
  <Touchable {...props}>
    <Icon name={iconName} color={iconColor} size={size} />
  </Touchable>
);
