import type { HapticType } from '../../platform/HAPTIC_TYPE';
import { triggerHaptic } from '../../platform/haptics';

/** A press that the finger feels before it acts. */
export const withHaptic =
  <Args extends unknown[]>(onPress?: ((...args: Args) => void) | null, type?: HapticType) =>
  (...args: Args) => {
    triggerHaptic(type);
    onPress?.(...args);
  };
