import type { CSSTransitionProperties } from 'react-native-reanimated';
import { isMotionReduced } from '../../../platform/isMotionReduced';

/** The pace at which everything in the carousel changes. */
export const glide = (property: 'transform' | 'left' | 'opacity'): CSSTransitionProperties => ({
  transitionProperty: property,
  transitionDuration: isMotionReduced() ? 0 : 300,
  transitionTimingFunction: property === 'opacity' ? 'linear' : 'ease-in-out',
});
