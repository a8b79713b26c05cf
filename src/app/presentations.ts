import type { StackNavigationOptions } from '@react-navigation/stack';
import { ModalTransition } from '../components/transitions';
import type { CommonRoutes } from '../navigation/routes';

// Only named animations run in browsers, where the stack has none of its own.
export const fromRight: StackNavigationOptions = {
  presentation: 'card',
  animation: 'slide_from_right',
};
const fromBottom: StackNavigationOptions = {
  presentation: 'modal',
  animation: 'slide_from_bottom',
};
const asModal: StackNavigationOptions = { presentation: 'modal', animation: 'default' };

type Presentation =
  | StackNavigationOptions
  | ((screen: { route: { params?: Record<string, unknown> } }) => StackNavigationOptions);

/** How common screens come in that do not come from the right. */
export const PRESENTATIONS: Partial<Record<keyof CommonRoutes, Presentation>> = {
  ChangeStore: fromBottom,
  ProductDetails: ({ route }) => (route.params?.fromShelf ? fromRight : fromBottom),
  SpecialRequest: { ...asModal, gestureEnabled: false },
  Account: fromBottom,
  ShopperOrderTip: { ...fromRight, gestureEnabled: false },
  SavingsSummary: isTablet ? ModalTransition : asModal,
  Referral: fromBottom,
  ReferralTermsConditions: fromBottom,
  DietaryPreferencesScreen: ({ route }) => (route.params?.isQuiz ? fromBottom : fromRight),
  LeaveFeedback: fromBottom,
};
