import type * as phone from './softInput';

/** Browsers look after their window themselves. */
export const androidSoftInput: typeof phone.androidSoftInput = {
  toResize: async () => null,
  toPan: async () => null,
};
export const useAndroidSoftInputOnNavigation: typeof phone.useAndroidSoftInputOnNavigation =
  () => {};
