import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { cls } from '../theme/classes';

export const MARK_HEIGHT = 2;

/**
 * Lies under a row of titles that share it evenly, follows the pager, and is as wide as the title above it. Nothing may
 * be laid out for that: Firefox would take the pages back from the finger.
 */
export function PageMark({
  titleWidths,
  pagesScrolled,
}: {
  titleWidths: number[];
  pagesScrolled: SharedValue<number>;
}) {
  const pages = titleWidths.map((_, index) => index);
  const width = Math.max(...titleWidths);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: `${100 * pagesScrolled.get()}%` }],
  }));
  const size = useAnimatedStyle(() => ({
    transform: [{ scaleX: interpolate(pagesScrolled.get(), pages, titleWidths, 'clamp') / width }],
  }));
  return (
    <Animated.View style={[cls('aic'), { width: `${100 / pages.length}%` }, place]}>
      <Animated.View
        testID="page-indicator"
        style={[cls('br1 bg-TEAL'), { width, height: MARK_HEIGHT }, size]}
      />
    </Animated.View>
  );
}
