import type * as phone from './haptics';

/** Browsers can only vibrate, which is no substitute. */
export const triggerHaptic: typeof phone.triggerHaptic = () => {};
