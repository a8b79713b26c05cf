import { use } from 'react';
import { interpolate, useDerivedValue } from 'react-native-reanimated';
import { PageContext } from '../../components/page/PageContext';

/** The room of the search bar at the top of the list. The header changes while that goes under it. */
export const SUBHEADER_HEIGHT = 55;

/** Goes from 0 to 1 while the list scrolls from one part of that height to another. Beyond them it stands still. */
export function useScrollShare(from: number, to: number) {
  const { scrollAnimatedValue } = use(PageContext);
  return useDerivedValue(() =>
    interpolate(scrollAnimatedValue.get() / SUBHEADER_HEIGHT, [from, to], [0, 1], 'clamp'),
  );
}

/**
 * How far the list is scrolled, up to a place after which nothing more moves. A style with a transform is written
 * to the page at each change of what it reads, the same or not.
 */
export function useScrollUpTo(place: number) {
  const { scrollAnimatedValue } = use(PageContext);
  return useDerivedValue(() => Math.min(place, scrollAnimatedValue.get()));
}
