import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedRef,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SCROLLING } from '../ScrollView';
import { PAGER, PAGER_STYLE, pageStyle, reach, useStayOnPage } from './paging';

interface PagerProps {
  scroller: AnimatedRef<Animated.ScrollView>;
  /** Follows the finger, and the pager when it scrolls by itself, without waiting for the script. */
  offset: SharedValue<number>;
  /** The width of a page. The owner keeps it, since headers need it too. */
  width: number;
  onWidthChange: (width: number) => void;
  /** The page nearest to the offset. */
  page: number;
  onPageChange: (page: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Pages side by side, each as wide as the pager. */
export function Pager({
  scroller,
  offset,
  width,
  onWidthChange,
  page,
  onPageChange,
  style,
  children,
}: PagerProps) {
  const follow = useAnimatedScrollHandler((event) => offset.set(event.contentOffset.x));
  useAnimatedReaction(
    () => Math.round(offset.get() / width),
    (nearest, before) => {
      if (nearest !== before) scheduleOnRN(onPageChange, nearest);
    },
    [width],
  );
  useStayOnPage(scroller, page, width);
  return (
    <Animated.ScrollView
      {...SCROLLING}
      {...PAGER}
      ref={scroller}
      horizontal
      onScroll={follow}
      scrollEventThrottle={1}
      keyboardShouldPersistTaps="handled"
      contentOffset={{ x: page * width, y: 0 }}
      onLayout={(event) => onWidthChange(event.nativeEvent.layout.width)}
      style={[PAGER_STYLE, style]}
    >
      {children}
    </Animated.ScrollView>
  );
}

export const PagerPage = ({
  width,
  isInView,
  style,
  onLayout,
  children,
}: {
  width: number;
  isInView: boolean;
  style?: StyleProp<ViewStyle>;
  onLayout?: (height: number) => void;
  children: ReactNode;
}) => (
  <View
    {...reach(isInView)}
    style={[pageStyle(width), style]}
    onLayout={onLayout && ((event) => onLayout(event.nativeEvent.layout.height))}
  >
    {children}
  </View>
);
