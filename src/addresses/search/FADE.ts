import type { LayoutAnimationConfig } from 'react-native';

/** How found addresses appear. */
export const FADE: LayoutAnimationConfig = {
  duration: 150,
  create: { type: 'linear', property: 'opacity' },
  update: { type: 'linear', property: 'opacity' },
};
