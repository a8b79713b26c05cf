import { Linking } from 'react-native';
import { quietly } from './quietly';

/** Shows what the phone's settings say of this app. */
export const openSettings = () => quietly(() => Linking.openSettings());
