/*
 * Keeps the panel on screen apart from the one that is wanted, and returns it with the opacity
 * style for its container. A change takes 300 ms to fade out, then swaps, waits 300 ms and fades
 * in for 300.
 */
import { useEffect, useState } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { isMotionReduced } from '../../platform/isMotionReduced';

const STEP_MS = 300;
const FADE = { duration: STEP_MS, easing: Easing.linear };

/** Follows the `wanted` panel in steps: the former one fades out, the room changes, the new one fades in. */
export function usePanelChange<Panel>(wanted: Panel, { isAtOnce }: { isAtOnce: boolean }) {
  const [shown, setShown] = useState(wanted);
  const opacity = useSharedValue(1);
  // Setting state during the render makes React render again before it shows anything, so the
  // former panel isn't seen once more. The condition is false after that, which ends the loop.
  if (shown !== wanted && (isAtOnce || isMotionReduced())) setShown(wanted);

  useEffect(() => {
    if (shown === wanted) {
      opacity.set(isAtOnce ? 1 : withDelay(STEP_MS, withTiming(1, FADE)));
      return undefined;
    }
    // If `wanted` changes again during the fade, the cleanup cancels the swap. Should it return to
    // the panel still shown, the branch above brings the opacity back to 1.
    opacity.set(withTiming(0, FADE));
    const timer = setTimeout(() => setShown(wanted), STEP_MS);
    return () => clearTimeout(timer);
  }, [shown, wanted, isAtOnce, opacity]);

  return { shown, style: useAnimatedStyle(() => ({ opacity: opacity.get() })) };
}
