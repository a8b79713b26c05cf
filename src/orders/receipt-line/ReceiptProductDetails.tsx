import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { price } from '../../products/productLabels';
import type { ReceiptProduct } from '../parts/ReceiptProduct';
import { RECEIPT } from '../parts/receiptTestIds';

interface ReceiptProductDetailsProps {
  description: string;
  product: ReceiptProduct;
  isCustomProduct?: boolean;
  substituted?: boolean;
  /** The controls under the prices. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The middle of a receipt line. Its texts leave presses, and the screen reader, to the line around them. */
export function ReceiptProductDetails({
  description,
  product,
  isCustomProduct,
  substituted,
  children,
  style,
}: ReceiptProductDetailsProps) {
  const isCustomSubstitute = isCustomProduct && substituted;
  const { onSale } = product;
  return (
    <View pointerEvents="box-none" style={[cls('aifs pr2 flx-i'), style]}>
      <View aria-hidden pointerEvents="none" style={cls('ass')}>
        <Text style={cls('f_b2 GREY_9')}>{description}</Text>
        <View style={cls('flx-row aib mt1')}>
          {onSale && !isCustomSubstitute && (
            <Text testID={RECEIPT.PRODUCT_CARD_SALE_PRICE} style={cls('mr1 f_c2 PROMO_ORANGE')}>
              {price(product, true)}
            </Text>
          )}
          <Text
            testID={RECEIPT.PRODUCT_CARD_PRICE}
            numberOfLines={1}
            style={cls(onSale ? 'f_b3 strike GREY_6' : 'f_c2 GREY_9')}
          >
            {isCustomProduct && !product.unitPrice ? '' : price(product)}
          </Text>
          {!isCustomSubstitute && (
            <Text numberOfLines={1} style={cls('max-wp50 pl1 f_b3 GREY_6')}>
              {product.hasCustomLabel ? product.unitLabel : product.size}
            </Text>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}
