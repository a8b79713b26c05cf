import { useEffect } from 'react';
import { crashReporter } from '../../platform/stand-ins/crashReporter';
import { CoverImage } from './CoverImage';
import { Image, type ImageProps } from './Image';
import { WHITE_LABEL_IMAGES, type WhiteLabelPicture } from './WHITE_LABEL_IMAGES';

/** A picture of the brand. Its own size wins over the caller's, where it has one. */
export function WhiteLabelImage({
  whiteLabelKey,
  style,
  ...props
}: Omit<ImageProps, 'source' | 'url'> & { whiteLabelKey: keyof typeof WHITE_LABEL_IMAGES }) {
  const own = WHITE_LABEL_IMAGES[whiteLabelKey] as WhiteLabelPicture | undefined;
  useEffect(() => {
    if (!own) crashReporter.notify(new Error('White label image key not found.'));
  }, [own]);
  if (!own) return null;
  const Picture = own.isCover ? CoverImage : Image;
  return <Picture {...props} source={own.source} style={[style, own.style]} />;
}
