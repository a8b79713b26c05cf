import { Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

/**
 * From edge to edge. The app is drawn under the bars of the system as well, which Android before its version 15
 * leaves out of the window's height.
 */
export const useFullHeight =
  Platform.OS === 'android' ? () => useSafeAreaFrame().height : () => useWindowDimensions().height;
