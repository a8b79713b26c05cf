import { Linking } from 'react-native';

/** Addresses that the phone hands to the running app. */
export function onOpenedUrl(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
