import { View } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { getLineTotal, type ReceiptProduct } from '../parts/ReceiptProduct';
import { RECEIPT } from '../parts/receiptTestIds';

/** The right of a receipt line: its total and its quantity. */
export function ReceiptProductPriceInfo({ product }: { product: ReceiptProduct }) {
  return (
    <View aria-hidden pointerEvents="none" style={cls('aife')}>
      <Text style={cls('f_c2 GREY_9')}>{getLineTotal(product)}</Text>
      <Text style={cls('mt2 f_bt3 GREY_6')}>{TEXT.QTY}</Text>
      <Text testID={RECEIPT.PRODUCT_CARD_QUANTITY} style={cls('asfe mt1 f_c3 GREY_9')}>
        {product.normalizedQuantity}
      </Text>
    </View>
  );
}
