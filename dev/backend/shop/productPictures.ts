import type { Id } from '../records/people';
import type { KeptProduct } from './goods';

const thumbnailOf = (id: Id) => `/media/400x400/product-${id}.webp`;

export function productPictures({ id, look, more_pictures = 0 }: KeptProduct) {
  const url = look ? thumbnailOf(id) : '';
  const original_size_url = look ? `/media/900x900/product-${id}.webp` : '';
  return {
    image: { url, original_size_url, webp_url: url, is_placeholder: !look },
    image_url: url,
    secondary_images: Array.from(
      { length: more_pictures },
      (_, index) => `/media/900x900/product-${id}-${index + 1}.webp`,
    ),
  };
}
