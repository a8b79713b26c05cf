import type { StackNavigationOptions } from '@react-navigation/stack';
import { asModal, fromBottom, fromRight, ModalTransition } from '../components/screen/transitions';
import type { CommonRoutes } from '../navigation/routes';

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
