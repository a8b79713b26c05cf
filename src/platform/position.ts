import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { POSITION } from '../config/constants';
import { withTimeout } from './withTimeout';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Where the device is. It asks whether it may know; whatever keeps it from telling fails with a text for the customer. */
export async function readPosition(): Promise<Position> {
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new Error(POSITION.REFUSED);
  try {
    return await locate();
  } catch (error) {
    const { message } = error as Error;
    throw new Error(REASON.exec(message)?.[1] ?? message);
  }
}
/** The device's own errors name first what was called, and on an iPhone the line of code where each of them began. */
const REASON = /Caused by: (?:\w+: )?(.*?)(?: \(at .*)?$/m;

async function locate() {
  const known = await getLastKnownPositionAsync({ maxAge: POSITION.MAXIMUM_AGE });
  if (known) return known.coords;
  const located = getCurrentPositionAsync({ accuracy: Accuracy.High });
  return (await withTimeout(located, POSITION.TIMEOUT, 'Location request timed out')).coords;
}
