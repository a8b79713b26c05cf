import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  type AnimatedRef,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SCROLLING } from '../lists/ScrollView';
import { whileShown } from '../screen/whileShown';
import { PAGER, PAGER_STYLE, pageStyle, reach, useStayOnPage, widthOfPages } from './paging';

interface PagerProps {
  scroller: AnimatedRef<Animated.ScrollView>;
  /** Follows the finger, and the pager when it scrolls by itself, without waiting for the script: 1.5 lies between the second page and the third. */
  pagesScrolled: SharedValue<number>;
  /** `pagesScrolled` in points. */
  offset?: SharedValue<number>;
  /** The width of a page. The owner keeps it, since headers need it too. */
  width: number;
  onWidthChange: (width: number) => void;
  /** The page nearest to the offset. */
  page: number;
  onPageChange: (page: number) => void;
  /** False: no finger turns the pages, only the owner. */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Pages side by side, each as wide as the pager. */
export function Pager({
  scroller,
  pagesScrolled,
  offset,
  width,
  onWidthChange,
  page,
  onPageChange,
  scrollEnabled,
  style,
  children,
}: PagerProps) {
  const follow = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    const pageWidth = widthOfPages(width, layoutMeasurement.width);
    if (!pageWidth) return;
    offset?.set(contentOffset.x);
    pagesScrolled.set(contentOffset.x / pageWidth);
  });
  useAnimatedReaction(
    () => Math.round(pagesScrolled.get()),
    (nearest, before) => {
      if (nearest !== before) scheduleOnRN(onPageChange, nearest);
    },
  );
  // Phones jump to every new `contentOffset`, also under a finger.
  const [start] = useState({ x: page * width, y: 0 });
  useStayOnPage(scroller, page, width);
  return (
    <Animated.ScrollView
      {...SCROLLING}
      {...PAGER}
      ref={scroller}
      horizontal
      scrollEnabled={scrollEnabled}
      onScroll={follow}
      scrollEventThrottle={1}
      keyboardShouldPersistTaps="handled"
      contentOffset={start}
      onLayout={whileShown((layout) => onWidthChange(layout.width))}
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
    onLayout={onLayout && whileShown(({ height }) => onLayout(height))}
  >
    {children}
  </View>
);
