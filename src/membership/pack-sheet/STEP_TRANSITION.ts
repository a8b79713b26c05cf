import type { LayoutAnimationConfig } from 'react-native';

/** How a sheet goes from one step to the next: the new one fades in once the sheet has its height. */
export const STEP_TRANSITION: LayoutAnimationConfig = {
  duration: 200,
  create: { type: 'easeIn', property: 'opacity', duration: 200, delay: 500 },
  update: { type: 'easeInEaseOut' },
  delete: { type: 'easeOut', property: 'opacity', duration: 200 },
};
