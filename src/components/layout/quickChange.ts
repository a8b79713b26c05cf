import type { LayoutAnimationConfig } from 'react-native';

const STEP_MS = 150;

const changeWith = (delay: number): LayoutAnimationConfig => ({
  duration: STEP_MS,
  delete: { type: 'linear', property: 'opacity', duration: STEP_MS },
  update: { type: 'linear', duration: STEP_MS, delay },
  create: { type: 'linear', property: 'opacity', duration: STEP_MS, delay: 2 * delay },
});

/** For `animateNextLayout`: what goes fades out, what stays moves and what comes fades in, all at once. */
export const QUICK_CHANGE = changeWith(0);
/** For `animateNextLayout`: first what goes fades out, then what stays moves, then what comes fades in. */
export const QUICK_CHANGE_IN_STEPS = changeWith(STEP_MS);
