import { deviceInfo } from '../platform/deviceInfo';

async function ask(beacon: string) {
  const url = beacon.startsWith('http') ? beacon : `https:${beacon}`;
  const deviceId = await deviceInfo.getUniqueId();
  // No answer is read, so a browser need not ask whether it may be.
  await fetch(`${url}&shopper-device-id=${deviceId}`, { mode: 'no-cors' });
}

/** Tells advertisers that a product of theirs was seen or taken. */
export const CriteoService = {
  /** Nobody waits for it; what fails is lost. */
  sendBeacon: (beacon: string) => void ask(beacon).catch(() => {}),
};
