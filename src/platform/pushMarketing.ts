import { Platform } from './Platform';
import { tell } from './told';

/** Stands in for the push-marketing service. */
export const pushMarketing = {
  /** An e-mail brought the customer here. Only Android's service wants to know. */
  trackEmailConversion: (uri: string) =>
    Platform(NOOP, () => tell('pushMarketing', 'trackEmailConversion', uri))(),
  unregisterUserId: () => tell('pushMarketing', 'unregisterUserId'),
};
