import { Linking } from 'react-native';
import { TEXT } from '../text/TEXT';
import { addressKind } from './addressKind';
import { showAlert } from './alert';
import { crashReporter } from './stand-ins/crashReporter';
import { tell } from './stand-ins/told';

/** Leaves the app: a page opens in the browser, a number in the telephone. Every other kind of address is dropped. */
export async function openAddress(address: string) {
  if (!addressKind(address)) return;
  tell('addresses', address);
  await Linking.openURL(address).catch(() => {
    // The error itself quotes all of the address, and so what a message was to say.
    crashReporter.notify(new Error(`No app opens ${address.split(':')[0]}:`));
    showAlert({ title: TEXT.NO_APP_FOR_ADDRESS, buttons: [{ text: 'OK' }], options: {} });
  });
}
