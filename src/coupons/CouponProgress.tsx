import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';

interface CouponProgressProps {
  applied_product_quantity: number;
  /** How many of them are there. */
  progress: number;
  isCompleted?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A numbered mark for each product that a coupon needs. More than three become a single tick once it is earned. */
export function CouponProgress({
  applied_product_quantity: needed,
  progress,
  isCompleted = false,
  style,
}: CouponProgressProps) {
  const count = isCompleted && needed > 3 ? 1 : needed;
  const label = isCompleted
    ? TEXT.COUPON_COMPLETED_A11Y_TEXT
    : format(TEXT.PROGRESS_A11Y_TEXT, progress, needed);
  return (
    <View accessible role="img" aria-label={label} style={[cls('flx-row'), { gap: 4 }, style]}>
      {Array.from({ length: count }, (_, index) => {
        // A tick is white: it needs its filling even when the server has sent no count.
        const isActive = isCompleted || index < progress;
        return (
          <View
            key={index}
            style={[cls('aic jcc ba br2 b--ORANGE_6'), MARK, cls(isActive ? 'bg-ORANGE_6' : 'bd')]}
          >
            {isCompleted ? (
              <Icon name={ICONS.CHECK} size={17} color="WHITE" />
            ) : (
              <Text style={cls(isActive ? 'f_c3 WHITE' : 'f_c3 GREY_3')}>{index + 1}</Text>
            )}
          </View>
        );
      })}
    </View>
  );
}
const MARK = { width: 28, height: 28 };
