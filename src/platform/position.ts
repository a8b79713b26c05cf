import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';
import { POSITION } from '../config/constants';
import { withTimeout } from './withTimeout';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Where the device is. It asks whether it may know; a refusal fails like any other reason, with a message. */
export async function readPosition(): Promise<Position> {
  const { granted } = await requestForegroundPermissionsAsync();
  // An iPhone gives the reason itself, when the position is read all the same.
  if (!granted && Platform.OS === 'android') throw new Error(POSITION.REFUSED);
  const known = await getLastKnownPositionAsync({ maxAge: POSITION.MAXIMUM_AGE });
  if (known) return known.coords;
  const located = getCurrentPositionAsync({ accuracy: Accuracy.High });
  return (await withTimeout(located, POSITION.TIMEOUT, 'Location request timed out')).coords;
}
