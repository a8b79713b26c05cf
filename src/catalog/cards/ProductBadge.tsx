import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Badge } from './BADGES';

const TAG = { minWidth: 80, minHeight: 24, zIndex: 1 };

interface ProductBadgeProps {
  badge: Badge | undefined;
  style?: StyleProp<ViewStyle>;
}
/** A tag on a product's picture. Its owner places it, and speaks for it. */
export const ProductBadge = ({ badge, style }: ProductBadgeProps) =>
  badge ? (
    <View
      aria-hidden
      pointerEvents="none"
      style={[cls('asfs aic jcc ph2 br1'), TAG, cls(`bg-${badge.background}`), style]}
    >
      <Text numberOfLines={1} style={cls(`f_bt2 ${badge.color}`)}>
        {badge.text}
      </Text>
    </View>
  ) : null;
