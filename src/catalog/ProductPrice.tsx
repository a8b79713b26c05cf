import { View } from 'react-native';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { isOutOfStockNow } from '../products/availability';
import { price } from '../products/productLabels';
import type { ProductRecord } from '../products/ProductRecord';
import { TEXT } from '../text/TEXT';

interface ProductPriceProps {
  /** With its quantity in the cart. */
  product: ProductRecord;
  /** Follows the prices, on their line while there is room. */
  size?: string;
  /** For a tile, where the price comes first. */
  isLarge?: boolean;
}

/** The price line of a card: what the product costs and what it did, or that it cannot be had. */
export function ProductPrice({ product, size, isLarge }: ProductPriceProps) {
  const font = cls(isLarge ? 'f_c1' : 'f_c2');
  if (isOutOfStockNow(product))
    return <Text style={[font, cls('GREY_6')]}>{TEXT.OUT_OF_STOCK}</Text>;
  const { onSale } = product;
  return (
    <View style={[cls('flx-row flx-wrap aib'), { columnGap: 4 }]}>
      <Text style={[font, cls(onSale ? 'PROMO_ORANGE' : 'GREY_9')]}>{price(product, onSale)}</Text>
      {onSale && <Text style={cls('f_b3 strike GREY_6')}>{price(product)}</Text>}
      {!!size && (
        <Text numberOfLines={1} style={cls('f_b3 GREY_6')}>
          {size}
        </Text>
      )}
    </View>
  );
}
