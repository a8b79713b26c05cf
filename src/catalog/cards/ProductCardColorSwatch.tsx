import { View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { VARIATION_COMPONENT_TYPE } from '../../config/constants';
import type { VariationParent } from '../../products/ProductRecord';
import { TEXT } from '../../text/TEXT';
import { ColorSwatch } from './ColorSwatch';

const SHOWN = 3;

/** The colours that a product comes in: the first three and a count of the rest, or only the count when a swatch is missing. */
export function ProductCardColorSwatch({ parent }: { parent: VariationParent }) {
  const colors =
    parent.variationDimensions.find(
      (dimension) => dimension.component_type === VARIATION_COMPONENT_TYPE.COLOR_IMAGE,
    )?.options ?? [];
  const shown = colors.every(({ swatch_url }) => swatch_url) ? colors.slice(0, SHOWN) : [];
  const rest = colors.length - shown.length;
  const word = rest > 1 ? TEXT.PRODUCT_VARIANT_COLORS : TEXT.PRODUCT_VARIANT_COLOR;
  return (
    <View style={[cls('flx-row aic mt1 min-h3'), { gap: 4 }]}>
      {shown.map(({ name, swatch_url }) => (
        <ColorSwatch key={name} url={swatch_url} size={12} />
      ))}
      {rest > 0 && (
        <Text numberOfLines={1} style={cls('f_l GREY_6')}>
          {`${shown.length ? '+ ' : ''}${rest} ${word}`}
        </Text>
      )}
    </View>
  );
}
