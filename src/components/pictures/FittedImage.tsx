import { type ImageSourcePropType, View } from 'react-native';
import { cls } from '../theme/classes';
import { Image } from './Image';

interface FittedImageProps {
  source: ImageSourcePropType;
  /** What it leaves free at each edge of the box. */
  inset?: `${number}%`;
  onLoad?: () => void;
  onError?: () => void;
}

/** A picture that is seen whole in the box it lies in, for lists of many. It says nothing to a screen reader. */
export const FittedImage = ({ source, inset = '0%', onLoad, onError }: FittedImageProps) => (
  <View style={{ position: 'absolute', inset }}>
    <Image
      source={source}
      resizeMode="contain"
      onLoad={onLoad}
      onError={onError}
      style={cls('wp100 hp100')}
    />
  </View>
);
