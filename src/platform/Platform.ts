import { Platform as System } from 'react-native';

/** One value for iOS, one for everybody else. */
export const Platform = Object.assign(
  <T, U>(iosValue: T, androidValue: U) => (System.OS === 'ios' ? iosValue : androidValue),
  {
    OS: System.OS,
    Version: System.Version,
    isPad: System.OS === 'ios' && System.isPad,
  },
);
