import { View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { COLUMN } from '../../components/page/PageContext';
import { cls } from '../../components/theme/classes';

interface TabIndicatorProps {
  /** Of the row of titles, which share it evenly. */
  rowWidth: number;
  titleWidths: number[];
  pagesScrolled: SharedValue<number>;
}

/** The line under the titles. Its mark follows the pager, and is as wide as the title above it. */
export const TabIndicator = (props: TabIndicatorProps) => (
  <View style={[cls('bg-GREY_1 ovh'), LINE]}>
    <View style={COLUMN}>{props.titleWidths.length > 1 && <Mark {...props} />}</View>
  </View>
);

function Mark({ rowWidth, titleWidths, pagesScrolled }: TabIndicatorProps) {
  const step = rowWidth / titleWidths.length;
  const pages = titleWidths.map((_, index) => index);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: pagesScrolled.get() * step }],
  }));
  const size = useAnimatedStyle(() => ({
    width: interpolate(pagesScrolled.get(), pages, titleWidths, 'clamp'),
  }));
  return (
    <Animated.View style={[cls('aic'), { width: step }, place]}>
      <Animated.View testID="page-indicator" style={[cls('br1 bg-TEAL'), LINE, size]} />
    </Animated.View>
  );
}
const LINE = { height: 2 };
