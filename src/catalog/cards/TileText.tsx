import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { useTamberlynExperimentsQuery } from '../../experiments/useTamberlynExperimentsQuery';
import { sizeLabel } from '../../products/productLabels';
import type { ProductRecord } from '../../products/ProductRecord';
import { ProductPrice } from '../ProductPrice';
import { CardText } from './CardFrame';
import { ProductCardColorSwatch } from './ProductCardColorSwatch';

const PRICE_EXPERIMENT = 'e2e-poc-experiment2';

interface TileTextProps {
  product: ProductRecord;
  /** The line about a deal. It takes one of the name's three. */
  indicator: ReactNode;
  isFaded: boolean;
}

/** All that stands under a tile's picture. */
export function TileText({ product, indicator, isFaded }: TileTextProps) {
  const { data: variations } = useTamberlynExperimentsQuery();
  const isPriceLast = variations?.[PRICE_EXPERIMENT]?.value === 'bottom';
  const price = <ProductPrice product={product} isLarge />;
  const size = sizeLabel(product, true);
  return (
    <View pointerEvents="box-none" style={cls(isFaded ? 'mt2 o-60' : 'mt2')}>
      <CardText>
        {!isPriceLast && price}
        {!!product.parent?.total_colors && <ProductCardColorSwatch parent={product.parent} />}
      </CardText>
      {indicator}
      <CardText>
        <Text numberOfLines={indicator ? 2 : 3} style={[cls('f_b2 GREY_9'), NAME]}>
          {product.name}
        </Text>
        {!!size && (
          <Text numberOfLines={1} style={[cls('f_b3 GREY_6'), SIZE]}>
            {size}
          </Text>
        )}
        {isPriceLast && price}
      </CardText>
    </View>
  );
}
const NAME = { marginTop: 2, lineHeight: 20, letterSpacing: 0.2 };
const SIZE = { marginTop: 2, letterSpacing: 0 };
