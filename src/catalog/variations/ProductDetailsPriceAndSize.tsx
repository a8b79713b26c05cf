import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { isOutOfStockNow } from '../../products/availability';
import { hasCustomLabel, isByWeight } from '../../products/productKinds';
import { price, pricePerLb, sizeLabel } from '../../products/productLabels';
import type { ProductRecord } from '../../products/ProductRecord';
import { currencyFormat } from '../../text/currencyFormat';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { createSizeA11yLabel } from '../cards/spoken/createSizeA11yLabel';
import { type Variations, VariationsContext } from './VariationsContext';

interface PriceAndSizeProps {
  /** With its quantity in the cart. */
  product: ProductRecord;
  style?: StyleProp<ViewStyle>;
}

/** The large price line, which follows the choice of a variation. */
export function ProductDetailsPriceAndSize({ product, style }: PriceAndSizeProps) {
  const variations = use(VariationsContext);
  if (isOutOfStockNow(product))
    return (
      <View style={style}>
        <Text style={cls('f_t1 GREY_9')}>{TEXT.OUT_OF_STOCK}</Text>
      </View>
    );

  const { regular, sale } = pricesOf(product, variations);
  const size = sizeLabel({ ...product, size: variations.countableSize || product.size });
  const spokenPrice = sale
    ? format(TEXT.PRICE_A11Y_ON_SALE, sale, regular)
    : format(TEXT.PRICE_A11Y, regular);
  return (
    <View style={style}>
      <View
        accessible
        role="group"
        aria-label={size ? `${spokenPrice}, ${createSizeA11yLabel(size)}` : spokenPrice}
        style={[cls('flx-row aib max-wp100'), { columnGap: 8 }]}
      >
        <Text style={cls(sale ? 'f_t1 PROMO_ORANGE' : 'f_t1 GREY_9')}>{sale ?? regular}</Text>
        {!!sale && (
          <Text numberOfLines={1} style={cls('f_b1 strike GREY_9')}>
            {regular}
          </Text>
        )}
        {!!size && (
          <Text numberOfLines={1} style={[cls('f_b2 GREY_6'), { flexShrink: 1 }]}>
            {size}
          </Text>
        )}
      </View>
      {isByWeight(product) && hasCustomLabel(product) && (
        <Text style={cls('f_b2 GREY_6')}>{pricePerLb(product)}</Text>
      )}
    </View>
  );
}

/** A variation with a price of its own never borrows the product's sale price. */
function pricesOf(product: ProductRecord, variation: Variations) {
  const regular = variation.price ? currencyFormat(variation.price) : price(product);
  if (!product.onSale) return { regular };
  if (variation.salePrice) return { regular, sale: currencyFormat(variation.salePrice) };
  return { regular, sale: variation.price ? undefined : price(product, true) };
}
