import AsyncStorage from '@react-native-async-storage/async-storage';
import type { deviceStorage as OnPhones } from './deviceStorage';
import { otherTabs } from './otherTabs';

const memory = new Map<string, string>();
/** For browsers that let a page store nothing. */
const untilReload = {
  getItem: async (key: string) => memory.get(key) ?? null,
  setItem: async (key: string, value: string) => void memory.set(key, value),
  removeItem: async (key: string) => void memory.delete(key),
  clear: async () => memory.clear(),
};
function mayStore() {
  try {
    return Boolean(localStorage);
  } catch {
    return false;
  }
}
const storage = mayStore() ? AsyncStorage : untilReload;

export const deviceStorage: Pick<typeof OnPhones, keyof typeof untilReload> = {
  getItem: (key) => storage.getItem(key),
  setItem: (key, value) => otherTabs.unlessRestarting(() => storage.setItem(key, value)),
  removeItem: (key) => otherTabs.unlessRestarting(() => storage.removeItem(key)),
  clear: () => otherTabs.unlessRestarting(() => storage.clear()),
};
