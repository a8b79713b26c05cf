import { SIFT_URL } from '../config/links';
import { NativeConfig } from '../config/NativeConfig';
import { Platform } from '../platform/Platform';
import { fraudDetection } from '../platform/stand-ins/fraudDetection';

/** Lets the fraud detection know whose device this is. Only the maker's own brand has one. */
export function siftSetup(userId: number) {
  if (!isLarkoApp) return;
  const { siftScienceAccountId, siftScienceBeaconKey } = NativeConfig;
  const url = Platform(SIFT_URL.IOS, SIFT_URL.ANDROID);
  fraudDetection.setSiftConfig(siftScienceAccountId, siftScienceBeaconKey, true, url, false);
  fraudDetection.setUserId(String(userId));
}
export function siftTearDown() {
  if (isLarkoApp) fraudDetection.unsetUserId();
}
