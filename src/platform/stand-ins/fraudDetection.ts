import { harmless } from '../quietly';
import { tell } from './told';

/** Stands in for the fraud detection, which watches the device. */
export const fraudDetection = harmless({
  setSiftConfig: (accountId: string, beaconKey: string, ...rest: [boolean, string, boolean]) =>
    tell('fraudDetection', 'setSiftConfig', accountId, beaconKey, ...rest),
  setUserId: (userId: string) => tell('fraudDetection', 'setUserId', userId),
  unsetUserId: () => tell('fraudDetection', 'unsetUserId'),
});
