import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { isLowStock } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import { type Badge, BADGES, limitBadge } from './BADGES';

interface LowStockOrLimitProps {
  product: ProductRecord;
  displayPurchaseLimit?: boolean;
  /** What is out of stock is not low on it. */
  displayOutOfStock?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function LowStockOrLimit(props: LowStockOrLimitProps) {
  const { product, displayPurchaseLimit, displayOutOfStock, style } = props;
  const isLow = isLowStock(product) && !displayOutOfStock;
  if (!isLow && !displayPurchaseLimit) return null;
  return (
    <View style={[cls('flx-row flx-wrap mt1'), { gap: 4 }, style]}>
      {isLow && <Label badge={BADGES.LOW_STOCK} />}
      {displayPurchaseLimit && <Label badge={limitBadge(product)} />}
    </View>
  );
}
const Label = ({ badge: { text, background, color } }: { badge: Badge }) => (
  <Text style={[LABEL, cls(`bg-${background} ${color}`)]}>{text}</Text>
);
const LABEL = cls('ph2 pv1 br1 ovh f_bt2');
