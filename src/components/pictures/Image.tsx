import { Image as NativeImage, type ImageProps as NativeImageProps } from 'react-native';
import placeholder from '../../images/category-placeholder.png';

export interface ImageProps extends Omit<NativeImageProps, 'source' | 'src'> {
  url?: string;
  source?: NativeImageProps['source'];
}

/** A picture; an empty address shows the placeholder of its category. */
export const Image = ({
  url,
  source = url === undefined ? undefined : { uri: url },
  ...props
}: ImageProps) => <NativeImage {...props} source={isEmpty(source) ? placeholder : source} />;
const isEmpty = (source: ImageProps['source']) =>
  typeof source === 'object' && 'uri' in source && source.uri === '';
