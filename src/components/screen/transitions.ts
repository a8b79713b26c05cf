import type { StackNavigationOptions } from '@react-navigation/stack';
import { isMotionReduced } from '../../platform/isMotionReduced';
import { COLORS } from '../theme/colors';

const AT_ONCE = { animation: 'timing', config: { duration: 0 } } as const;
/** Not `animation: 'none'`, which would take the swipe back away as well. */
const pace = isMotionReduced() && { transitionSpec: { open: AT_ONCE, close: AT_ONCE } };

// Only named animations run in browsers, where the stack has none of its own.
export const fromRight: StackNavigationOptions = {
  presentation: 'card',
  animation: 'slide_from_right',
  ...pace,
};
export const fromBottom: StackNavigationOptions = {
  presentation: 'modal',
  animation: 'slide_from_bottom',
  ...pace,
};
export const asModal: StackNavigationOptions = {
  presentation: 'modal',
  animation: 'default',
  ...pace,
};

/** For routes whose screen is a sheet: it moves by itself, over the screen below. */
export const ActionSheetTransition: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'none', // a transition after the sheet's own would keep touches from the screen below
  gestureEnabled: false,
  cardStyle: { backgroundColor: COLORS.TRANSPARENT },
};
export const ModalTransition = ActionSheetTransition;
/** Part of the kit, though no stack uses it now. */
export const ActionSheetOrModalTransition = ActionSheetTransition;

export const NoTransition: StackNavigationOptions = { animation: 'none' };
