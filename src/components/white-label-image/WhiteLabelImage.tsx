import { Image, type ImageProps } from '../Image';
import { WHITE_LABEL_IMAGES } from './WHITE_LABEL_IMAGES';

/** A picture of the brand. Its own size wins over the caller's, where it has one. */
export function WhiteLabelImage({
  whiteLabelKey,
  style,
  ...props
}: Omit<ImageProps, 'source' | 'url'> & { whiteLabelKey: keyof typeof WHITE_LABEL_IMAGES }) {
  const { source, ...own }: { source: ImageProps['source']; style?: ImageProps['style'] } =
    WHITE_LABEL_IMAGES[whiteLabelKey];
  return <Image {...props} source={source} style={[style, own.style]} />;
}
