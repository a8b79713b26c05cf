import type * as phone from './loadSplashScreen';

/** A file of its own, like its player: the first screen waits for neither. */
export const loadSplashScreen: typeof phone.loadSplashScreen = () => import('./getSplashScreen');
