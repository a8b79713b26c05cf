import { useReducedMotion } from 'react-native-reanimated';

const EXPAND_MS = 150;

/** The style with which an `Animated.View` glides to new values of these properties. */
export function useGlide(properties: ('width' | 'height' | 'transform')[], ms = EXPAND_MS) {
  const isStill = useReducedMotion();
  return {
    transitionProperty: properties,
    transitionDuration: isStill ? 0 : ms,
    transitionTimingFunction: 'ease-in-out',
  } as const;
}
