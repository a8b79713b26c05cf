import { deviceStorage } from './deviceStorage';

/** A record that the device keeps until the customer signs out. Nothing stored reads as `initial`. */
export const storedRecord = <T extends object>(key: string, initial: T) => ({
  read: async (): Promise<T> => {
    const stored = await deviceStorage.getItem(key);
    return stored ? { ...initial, ...JSON.parse(stored) } : initial;
  },
  write: (record: T) => deviceStorage.setItem(key, JSON.stringify(record)),
});
