import { Dimensions } from 'react-native';

/** The window as it is now: it turns, and shares the screen. */
export const WINDOW = {
  get HEIGHT() {
    return Dimensions.get('window').height;
  },
  get WIDTH() {
    return Dimensions.get('window').width;
  },
};
