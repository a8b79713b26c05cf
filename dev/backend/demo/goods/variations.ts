import type { Id } from '../../records/people';
import type { KeptProduct } from '../../shop/goods';

function variation(parent: KeptProduct, id: Id, color: string, size?: string): KeptProduct {
  const { variation_parent: _, colors_without_swatch: __, ...shared } = parent;
  return {
    ...shared,
    id,
    name: [parent.name, color, size].filter(Boolean).join(', '),
    look: parent.look && { ...parent.look },
    parent_product_id: parent.id,
    variation_color: color,
    variation_size: size,
  };
}

/** 10101 to 10119. There is no blue XL, the white S is sold out, the black XL has no picture. */
export const shirtVariations = (shirt: KeptProduct) =>
  ['Red', 'Blue', 'Green', 'Black', 'White']
    .flatMap((color) => ['S', 'M', 'L', 'XL'].map((size) => ({ color, size })))
    .filter(({ color, size }) => color !== 'Blue' || size !== 'XL')
    .map(({ color, size }, index) => ({
      ...variation(shirt, 10101 + index, color, size),
      ...(color === 'White' && size === 'S' && { oos: true }),
      ...(color === 'Black' && size === 'XL' && { look: undefined }),
    }));

/** 10121 to 10127. The yellow pair is dearer, and not on sale. */
export const sockVariations = (socks: KeptProduct) =>
  ['Gray', 'Black', 'Blue', 'Green', 'Red', 'Purple', 'Yellow'].map((color, index) => ({
    ...variation(socks, 10121 + index, color),
    ...(color === 'Yellow' && { price: 8, sale_price: undefined }),
  }));
