import type { StackNavigationOptions } from '@react-navigation/stack';
import { COLORS } from './theme/colors';

/** For routes whose screen is a sheet: it moves by itself, over the screen below. */
export const ActionSheetTransition: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'none', // a transition after the sheet's own would keep touches from the screen below
  gestureEnabled: false,
  cardStyle: { backgroundColor: COLORS.TRANSPARENT },
};
export const ActionSheetOrModalTransition = ActionSheetTransition;
export const ModalTransition = ActionSheetTransition;

export const NoTransition: StackNavigationOptions = { animation: 'none' };
