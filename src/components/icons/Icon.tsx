import type { StyleProp, ViewStyle } from 'react-native';
import { type PictureName, Svg } from '../pictures/Svg';
import type { Color } from '../theme/colors';

/** A plain name, or one of `ICONS`. */
export type IconName = PictureName | `${PictureName}/${number}/${number}`;

export interface IconProps {
  name: IconName;
  size?: number;
  color?: Color;
  style?: StyleProp<ViewStyle>;
  /** Makes it a picture with a name. Without one, screen readers pass it by. */
  accessibilityLabel?: string;
}

export const Icon = ({ name, size = 16, color, style, accessibilityLabel }: IconProps) => (
  <Svg
    name={name.split('/')[0] as PictureName}
    size={{ width: size, height: size }}
    color={color}
    style={style}
    {...(accessibilityLabel && {
      'aria-hidden': false,
      accessible: true,
      role: 'img',
      'aria-label': accessibilityLabel,
    })}
  />
);
