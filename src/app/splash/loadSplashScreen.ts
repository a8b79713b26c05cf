import { getSplashScreen } from './getSplashScreen';

export const loadSplashScreen = async () => ({ getSplashScreen });
