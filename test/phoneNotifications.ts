/** The phone's notifications: what its settings say, what the customer answers, and what arrives. */
export const phone = {
  isAllowed: true,
  /** What the system's question is answered with. */
  answer: true,
  token: 'address of this phone',
  receive: (_content: { title?: string; body?: string }) => {},
};

const permissions = async () => ({
  ios: { allowsAlert: phone.isAllowed },
  status: phone.isAllowed ? 'granted' : 'denied',
});

/** Stands in for `expo-notifications`. */
export const phoneNotifications = {
  getPermissionsAsync: permissions,
  requestPermissionsAsync: async () => {
    phone.isAllowed ||= phone.answer;
    return permissions();
  },
  getDevicePushTokenAsync: async () => ({ data: phone.token }),
  addNotificationReceivedListener: (listener: (notification: object) => void) => {
    phone.receive = (content) => listener({ request: { content } });
    return { remove: () => (phone.receive = () => {}) };
  },
};
