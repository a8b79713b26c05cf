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
}

export const Icon = ({ name, size = 16, color, style }: IconProps) => (
  <Svg
    name={name.split('/')[0] as PictureName}
    size={{ width: size, height: size }}
    color={color}
    style={style}
  />
);
