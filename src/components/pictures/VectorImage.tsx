import type { StyleProp, ViewStyle } from 'react-native';
import type { ICONS } from '../icons/ICONS';
import type { Color } from '../theme/colors';
import { type PictureName, Svg } from './Svg';

/** A picture that is `size` wide and as high as its design asks. */
export function VectorImage({
  name,
  size = 24,
  color,
  style,
}: {
  name: (typeof ICONS)[keyof typeof ICONS];
  size?: number;
  color?: Color;
  style?: StyleProp<ViewStyle>;
}) {
  const [picture, width, height] = name.split('/');
  const aspectRatio = Number(width) / Number(height);
  return (
    <Svg
      name={picture as PictureName}
      size={{ width: size, height: size / aspectRatio }}
      color={color}
      style={style}
    />
  );
}
