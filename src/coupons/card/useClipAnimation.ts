import { useEffect, useState } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const STEP_MS = 200;
const RETURN_MS = 300;
const OUT = Easing.out(Easing.ease);
const IN = Easing.in(Easing.ease);

/** A button gives way to a tick, and comes back once the tick has settled and the server has answered, yes or no. */
export function useClipAnimation(isPending: boolean) {
  const [step, setStep] = useState<'button' | 'growing' | 'settled'>('button');
  const fade = useSharedValue(0);
  const size = useSharedValue(0);
  if (step === 'settled' && !isPending) setStep('button');

  useEffect(() => {
    if (step === 'button' && fade.get() > 0) {
      fade.set(withTiming(0, { duration: RETURN_MS, easing: OUT }));
      size.set(withTiming(-5, { duration: RETURN_MS, easing: IN }));
    }
    if (step !== 'growing') return undefined;
    fade.set(withTiming(1, { duration: STEP_MS, easing: OUT }));
    size.set(
      withSequence(
        withTiming(15, { duration: STEP_MS, easing: IN }),
        withTiming(10, { duration: STEP_MS }),
      ),
    );
    const timer = setTimeout(() => setStep('settled'), 2 * STEP_MS);
    return () => clearTimeout(timer);
  }, [step, fade, size]);

  return {
    start: () => setStep('growing'),
    showsTick: step !== 'button',
    buttonStyle: useAnimatedStyle(() => ({
      opacity: 1 - fade.get(),
      transform: [{ scale: 1 - fade.get() }],
    })),
    tickStyle: useAnimatedStyle(() => ({
      opacity: Math.max(0, Math.min(1, 1.5 * size.get())),
      transform: [{ scale: Math.max(0, size.get() / 10) }],
    })),
  };
}
