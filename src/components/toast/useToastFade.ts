import { useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether there is anything to draw, and its style: a toast rises a little as it comes, and sinks as it goes. */
export function useToastFade(visible: boolean) {
  const [isDrawn, setIsDrawn] = useState(false);
  if (visible && !isDrawn) setIsDrawn(true);

  const progress = useSharedValue(0);
  useEffect(() => {
    const arrive = (isThere?: boolean) => {
      'worklet';
      if (isThere && !visible) scheduleOnRN(setIsDrawn, false);
    };
    const timing = { duration: 300, easing: Easing.linear };
    progress.set(withTiming(visible ? 1 : 0, timing, arrive));
  }, [visible, progress]);

  const fade = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: 10 - 10 * progress.get() }],
  }));
  return [isDrawn, fade] as const;
}
