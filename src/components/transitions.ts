import type { StackNavigationOptions } from '@react-navigation/stack';
import { COLORS } from './theme/colors';

// Only named animations run in browsers, where the stack has none of its own.
export const fromRight: StackNavigationOptions = {
  presentation: 'card',
  animation: 'slide_from_right',
};
export const fromBottom: StackNavigationOptions = {
  presentation: 'modal',
  animation: 'slide_from_bottom',
};
export const asModal: StackNavigationOptions = { presentation: 'modal', animation: 'default' };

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
