import { useWindowDimensions } from 'react-native';

/** Whether a tablet's layout has its room. `isTablet` stays when a browser's window is narrowed or a screen is split. */
export const useIsWide = () => useWindowDimensions().width >= 600 && isTablet;
