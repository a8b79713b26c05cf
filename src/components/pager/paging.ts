import { useEffectEvent, useLayoutEffect } from 'react';
import type { ScrollViewProps, ViewProps, ViewStyle } from 'react-native';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import { isMotionReduced } from '../../platform/isMotionReduced';

export const PAGER: ScrollViewProps = { pagingEnabled: true };
export const PAGER_STYLE: ViewStyle = {};

export const pageStyle = (width: number): ViewStyle => ({ width });
/** For pages as high as their pager. */
export const FULL_PAGE: ViewStyle = { height: '100%' };

/** What a scroll event counts in. 0 while the pages have yet to follow a pager that was turned: its offset means nothing then. */
export function widthOfPages(given: number, ofPager: number) {
  'worklet';
  return Math.abs(given - ofPager) < 1 ? given : 0;
}

/** A page out of view is out of reach of the keyboard and the screen reader, too. */
export const reach = (isInView: boolean): ViewProps => ({ 'aria-hidden': !isInView });

/** Turns the pages until the one that begins at `x` is in view. */
export const turnTo = (
  scroller: AnimatedRef<Animated.ScrollView>,
  x: number,
  animated = !isMotionReduced(),
) => scroller.current?.scrollTo({ x, animated });

/** Opens the pager at its page, and stays there when the width changes. */
export function useStayOnPage(
  scroller: AnimatedRef<Animated.ScrollView>,
  page: number,
  width: number,
) {
  const showPage = useEffectEvent(() =>
    scroller.current?.scrollTo({ x: page * width, animated: false }),
  );
  useLayoutEffect(() => showPage(), [width]);
}
