import { Platform } from '../Platform';
import { harmless } from '../quietly';
import { tell } from './told';

/** Stands in for the push-marketing service. */
export const pushMarketing = harmless({
  /** Reads the account from a file of the phone's own part of the app. */
  configure: (fileName: string) => tell('pushMarketing', 'configure', fileName),
  /** Lets this phone get campaigns. */
  registerApp: () => tell('pushMarketing', 'registerApp'),
  /** Lets an iPhone get notifications of all kinds. */
  registerForAllRemoteNotificationTypes: (onDone: () => void) => {
    tell('pushMarketing', 'registerForAllRemoteNotificationTypes');
    onDone();
  },
  /** Whose campaigns the phone gets. */
  registerUserId: (email: string) => tell('pushMarketing', 'registerUserId', email),
  unregisterUserId: () => tell('pushMarketing', 'unregisterUserId'),
  /** Something that the customer did, for campaigns to go by. */
  trackEvent: (name: string) => tell('pushMarketing', 'trackEvent', name),
  /** An e-mail brought the customer here. Only Android's service wants to know. */
  trackEmailConversion: (uri: string) =>
    Platform(NOOP, () => tell('pushMarketing', 'trackEmailConversion', uri))(),
});
