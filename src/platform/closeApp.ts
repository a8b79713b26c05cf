import { BackHandler } from 'react-native';

/** What Android's back key does where nothing lies behind. An iPhone has no such key. */
export const closeApp = (): boolean | void => BackHandler.exitApp();
