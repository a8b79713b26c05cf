import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { FittedImage } from '../../components/pictures/FittedImage';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import bananaPicture from '../../images/Banana.png';
import { normalizeProduct } from '../../products/normalizeProduct';
import { TEXT } from '../../text/TEXT';
import { ReceiptAddProduct } from '../receipt-line/ReceiptAddProduct';
import { ReceiptProductDetails } from '../receipt-line/ReceiptProductDetails';
import { ReceiptProductPriceInfo } from '../receipt-line/ReceiptProductPriceInfo';

const BANANA = {
  ...normalizeProduct({ name: 'Banana', price: 0.19, size: 'ct', quantity: 1 }),
  actual_total: 0.19,
};

/** A picture of a receipt's line with "Report issue" circled. Nothing on it can be pressed. */
export const SampleReceiptLine = () => (
  <View aria-hidden {...INERT} pointerEvents="none" style={cls('flx-row aifs gutter pb4')}>
    <View style={PICTURE}>
      <FittedImage source={bananaPicture} />
    </View>
    <ReceiptProductDetails description={BANANA.name} product={BANANA}>
      <View style={cls('mt3')}>
        <ReceiptAddProduct feedbackMode feedback={<CircledLink />} canAddToCart />
      </View>
    </ReceiptProductDetails>
    <ReceiptProductPriceInfo product={BANANA} />
  </View>
);
const PICTURE = { width: 56, height: 56, marginRight: 12 };
/** Keeps a browser's keyboard out, too. */
const INERT = { inert: true };

const CircledLink = () => (
  <View>
    <Text style={cls('f_bt2 TEAL pr4')}>{TEXT.RECEIPT_LEAVE_FEEDBACK}</Text>
    <Svg
      width={150}
      height={60}
      style={{ position: 'absolute', left: -20, top: -20, overflow: 'visible' }}
    >
      <Path
        d="m 0 30 a 1 0.4 0 0 0 110 0 a 1 0.4 0 0 0 -110 0"
        stroke={COLORS.BLUE}
        strokeWidth={2}
        fill="none"
      />
    </Svg>
  </View>
);
