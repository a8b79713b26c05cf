/*
 * Translates the server's variation parent into the app's names and derives from its colours and
 * sizes the choices a customer can make. A missing list of variations becomes an empty one, so
 * readers can loop over it without a check.
 */
import { VARIATION_COMPONENT_TYPE } from '../../config/constants';
import type { VariationDimension, VariationParent } from '../ProductRecord';
import type { ServerVariationParent } from '../ServerProduct';

export const readVariationParent = (parent: ServerVariationParent): VariationParent => ({
  product_id: parent.product_id,
  relationship: parent.relationship,
  total_colors: parent.total_colors,
  variationProducts: (parent.variation_products ?? []).map((variation) => ({
    product_id: variation.product_id,
    relationship: variation.relationship,
    color: variation.variation_color,
    size: variation.variation_size,
    countableSize: variation.size,
    price: variation.price,
    available: variation.available,
    image_url: variation.image_url,
    display_name: variation.display_name,
    sale_price: variation.sale_price,
  })),
  variationDimensions: readDimensions(parent),
});

function readDimensions({ variation_colors, variation_sizes }: ServerVariationParent) {
  const dimensions: VariationDimension[] = [];
  // A null or empty list adds no dimension at all. With only sizes given, the result holds the
  // size choice alone; with neither it is empty, and `isVariationParent` is then false. Colours
  // are pushed first because `VariationDimension` promises that order.
  if (variation_colors?.length)
    dimensions.push({
      component_type: VARIATION_COMPONENT_TYPE.COLOR_IMAGE,
      key: 'color',
      title: 'Color',
      options: variation_colors.map(({ color, swatch_url }) => ({ name: color, swatch_url })),
    });
  if (variation_sizes?.length)
    dimensions.push({
      component_type: VARIATION_COMPONENT_TYPE.SIZE_TEXT,
      key: 'size',
      title: 'Size',
      options: variation_sizes.map(({ size }) => ({ name: size })),
    });
  return dimensions;
}
