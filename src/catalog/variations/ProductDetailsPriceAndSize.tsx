/*
 * Shows what a product costs and its size on one line, or only that it is out of stock. The same
 * values are put together a second time as one spoken label, so a change to the visible line
 * usually needs one there too. Products sold by weight under a custom label get a second line with
 * the price per pound.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { isOutOfStockNow } from '../../products/availability';
import { hasCustomLabel, isByWeight } from '../../products/productKinds';
import { price, pricePerLb, sizeLabel } from '../../products/productLabels';
import type { ProductRecord } from '../../products/ProductRecord';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { createSizeA11yLabel } from '../cards/spoken/createSizeA11yLabel';

interface PriceAndSizeProps {
  /** The chosen variation, with its quantity in the cart. */
  product: ProductRecord;
  style?: StyleProp<ViewStyle>;
}

/** The large price line. */
export function ProductDetailsPriceAndSize({ product, style }: PriceAndSizeProps) {
  // Comes first, so that a product out of stock shows neither price nor size.
  if (isOutOfStockNow(product))
    return (
      <View style={style}>
        <Text style={cls('f_t1 GREY_9')}>{TEXT.OUT_OF_STOCK}</Text>
      </View>
    );

  const regular = price(product);
  // Falsy when there is no sale, and then the regular price takes the large place; otherwise the
  // regular one is struck through beside it.
  const sale = product.onSale && price(product, true);
  const size = sizeLabel(product);
  const spokenPrice = sale
    ? format(TEXT.PRICE_A11Y_ON_SALE, sale, regular)
    : format(TEXT.PRICE_A11Y, regular);
  // The row is a single accessible element: a screen reader speaks its label instead of reading
  // two prices with nothing to tell which one applies.
  return (
    <View style={style}>
      <View
        accessible
        role="group"
        aria-label={size ? `${spokenPrice}, ${createSizeA11yLabel(size)}` : spokenPrice}
        style={[cls('flx-row aib max-wp100'), { columnGap: 8 }]}
      >
        <Text style={cls(sale ? 'f_t1 PROMO_ORANGE' : 'f_t1 GREY_9')}>{sale || regular}</Text>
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
