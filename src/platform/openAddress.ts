import { Linking } from 'react-native';
import { addressKind } from './addressKind';
import { crashReporter } from './stand-ins/crashReporter';

/** Leaves the app: a page opens in the browser, a number in the telephone. Every other kind of address is dropped. */
export async function openAddress(address: string) {
  if (!addressKind(address)) return;
  await Linking.openURL(address).catch((error) => crashReporter.notify(error));
}
