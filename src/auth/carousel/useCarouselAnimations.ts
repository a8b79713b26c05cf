import { useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

const MOVE = { duration: 400, easing: Easing.inOut(Easing.cubic) };

/** The current page, counted from 0. `progress` follows it smoothly, and moves whatever is `Sliding`. */
export function useCarouselAnimations() {
  const [position, setPosition] = useState(0);
  const progress = useSharedValue(0);
  const showNextPage = () => {
    setPosition(position + 1);
    progress.set(withTiming(position + 1, MOVE));
  };
  return { position, progress, showNextPage };
}
