/*
 * Picks a product's main picture and collects its full-size ones, the original of the main picture
 * first.
 */
import { NativeConfig } from '../../config/NativeConfig';
import type { ProductImageAssets, ProductImageRecord } from '../ProductRecord';
import type { ServerProduct } from '../ServerProduct';

const MOST_IMAGES = 6;

/**
 * An `images` list, even an empty one, takes precedence over `image_url`.
 */
export const readImage = ({ image, images, image_url }: ServerProduct): ProductImageRecord =>
  image ?? (images ? images[0] : { url: image_url ?? '' }) ?? { url: '' };

export function readImageAssets({ image, secondary_images }: ServerProduct): ProductImageAssets {
  const fullSize = [image?.original_size_url, ...(secondary_images ?? [])];
  return {
    isPlaceholder: !!image?.is_placeholder,
    thumbnail: image?.url ? secure(image.url) : undefined,
    images: fullSize.flatMap((url) => (url ? [secure(url)] : [])).slice(0, MOST_IMAGES),
  };
}

/** Our own server is asked the way it is configured: in development it speaks plain http. */
function secure(url: string) {
  const ownOrigin = NativeConfig.urls.baseUrl.split('/', 3).join('/');
  if (url.startsWith(`${ownOrigin}/`)) return url;
  return url.replace(/^(http:|(?=\/\/))/, 'https:');
}
