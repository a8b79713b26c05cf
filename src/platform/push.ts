import {
  addNotificationReceivedListener,
  getDevicePushTokenAsync,
  getPermissionsAsync,
  type NotificationContent,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { Platform } from './Platform';

/** What a notification says: a text, or any of these. */
export type PushNotificationPayload =
  | string
  | { title?: unknown; message?: unknown; alert?: unknown; body?: unknown };
type Listener<Value> = (value: Value) => void;

function createEvent<Value>() {
  const listeners = new Set<Listener<Value>>();
  return {
    emit: (value: Value) => listeners.forEach((listener) => listener(value)),
    listen: (listener: Listener<Value>) => {
      listeners.add(listener);
      return (): void => void listeners.delete(listener);
    },
  };
}
const registration = createEvent<string>();
const registrationError = createEvent<Error>();

async function register() {
  try {
    const { data } = await getDevicePushTokenAsync();
    if (data) registration.emit(data as string);
  } catch (error) {
    registrationError.emit(error as Error);
  }
}

const read = ({ title, body, data }: NotificationContent): PushNotificationPayload =>
  Platform({ title, body }, { ...data, title, body: body ?? data?.body });

const allowsAny = ({ ios, status }: NotificationPermissionsStatus) =>
  Platform(Boolean(ios?.allowsAlert || ios?.allowsBadge || ios?.allowsSound), status === 'granted');

/** The phone's own push service. What begins to listen gives a function that ends it. */
export const push = {
  /** Whether the phone shows notifications only after a question: iPhones, and Android since its version 13. */
  needsPermission: Platform(true, Number(Platform.Version) >= 33),
  /** Whether the phone may show notifications in any way. */
  isAllowed: async () => allowsAny(await getPermissionsAsync()),
  /** The phone asks the customer once, and later says what they answered. With a yes it registers anew. */
  requestPermission: async () => {
    const answer = await requestPermissionsAsync();
    if (!Platform(answer.ios?.allowsAlert, allowsAny(answer))) return false;
    void register();
    return true;
  },
  /** Asks for the phone's address for pushes, which `onRegister` brings. */
  register,
  onRegister: registration.listen,
  onRegistrationError: registrationError.listen,
  /** Notifications that arrive while the app is in use. */
  onNotification: (listener: Listener<PushNotificationPayload>) => {
    const subscription = addNotificationReceivedListener(({ request }) =>
      listener(read(request.content)),
    );
    return () => subscription.remove();
  },
};
