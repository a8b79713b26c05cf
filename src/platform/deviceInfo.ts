import { Platform } from 'react-native';
import { randomUUID } from './randomUUID';
import { secureStorage } from './secureStorage';

const DEVICE_ID = 'deviceId';

export const deviceInfo = {
  /** There are two kinds of devices; a browser counts as the second. */
  system: Platform.OS === 'ios' ? 'ios' : 'android',
  /** Stays the same on this device, whoever signs in or out. */
  getUniqueId: async () => {
    const known = await secureStorage.get(DEVICE_ID);
    if (known) return known;
    const id = randomUUID();
    await secureStorage.set(DEVICE_ID, id);
    return id;
  },
};
