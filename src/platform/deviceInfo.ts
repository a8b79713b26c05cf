import { Platform } from 'react-native';
import { randomUUID } from './randomUUID';
import { secureStorage } from './secureStorage';

const DEVICE_ID = 'deviceId';

async function findUniqueId() {
  const known = await secureStorage.get(DEVICE_ID);
  if (known) return known;
  const id = randomUUID();
  await secureStorage.set(DEVICE_ID, id);
  return id;
}
/** Who asks meanwhile gets the same answer. */
let finding: Promise<string> | undefined;

export const deviceInfo = {
  /** There are two kinds of devices; a browser counts as the second. */
  system: Platform.OS === 'ios' ? 'ios' : 'android',
  /** Stays the same on this device, whoever signs in or out. */
  getUniqueId: () =>
    (finding ??= findUniqueId().finally(() => {
      finding = undefined;
    })),
};
