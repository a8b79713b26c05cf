import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

const BACKGROUNDS: Record<string, ViewStyle> = {
  [TEXT.FEATURED]: cls('bg-ORANGE_DARK'),
  [TEXT.LOW_STOCK]: cls('bg-BLUE_LIGHT'),
  [TEXT.BUY_AGAIN]: cls('bg-TEAL'),
  [TEXT.FOR_YOU]: cls('bg-PURPLE'),
};
const TAG = { minWidth: 80, minHeight: 24, zIndex: 1 };

/** A tag on a product's picture, coloured by what it says. Its owner places it, and speaks for it. */
export const ProductBadge = ({ text, style }: { text?: string; style?: StyleProp<ViewStyle> }) =>
  text ? (
    <View
      aria-hidden
      pointerEvents="none"
      style={[cls('asfs aic jcc ph2 br1'), TAG, BACKGROUNDS[text] ?? cls('bg-BLUE'), style]}
    >
      <Text
        numberOfLines={1}
        style={cls(text === TEXT.LOW_STOCK ? 'f_bt2 BLUE_DARK' : 'f_bt2 WHITE')}
      >
        {text}
      </Text>
    </View>
  ) : null;
