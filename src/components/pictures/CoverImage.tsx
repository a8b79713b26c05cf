import { Image, type ImageProps } from './Image';

/** A picture as large as a window, cut to the shape of its box. */
export const CoverImage = (props: Omit<ImageProps, 'url'>) => (
  <Image {...props} resizeMode="cover" />
);
