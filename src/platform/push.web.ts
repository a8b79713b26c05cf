import type { push as OnPhones } from './push';

const listenToNothing = () => () => {};

/** Browsers get no pushes. */
export const push: typeof OnPhones = {
  needsPermission: false,
  isAllowed: async () => false,
  requestPermission: async () => false,
  register: async () => {},
  onRegister: listenToNothing,
  onRegistrationError: listenToNothing,
  onNotification: listenToNothing,
};
