import { Linking } from 'react-native';
import { addressKind } from './addressKind';
import { crashReporter } from './stand-ins/crashReporter';
import { tell } from './stand-ins/told';

/** Leaves the app: a page opens in the browser, a number in the telephone. Every other kind of address is dropped. */
export async function openAddress(address: string) {
  if (!addressKind(address)) return;
  tell('addresses', address);
  await Linking.openURL(address).catch((error) => crashReporter.notify(error));
}
