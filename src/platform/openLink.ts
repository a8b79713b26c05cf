import { Linking } from 'react-native';
import { crashReporter } from './crashReporter';

/** Hands an address to the system: a page to the browser, a number to the telephone. */
export const openLink = (address: string) =>
  Linking.openURL(address).catch((error) => crashReporter.notify(error));
