import type { StackNavigationOptions } from '@react-navigation/stack';
import {
  asModal,
  fromBottom,
  fromRight,
  ModalTransition,
  NoTransition,
} from '../components/screen/transitions';
import type { RouteName } from '../navigation/routes';

type Presentation =
  | StackNavigationOptions
  | ((screen: { route: { params?: Record<string, unknown> } }) => StackNavigationOptions);
export type Presentations = Partial<Record<RouteName, Presentation>>;

/** How common screens come in that do not come from the right. */
export const PRESENTATIONS: Presentations = {
  ChangeStore: fromBottom,
  ProductDetails: ({ route }) => (route.params?.fromShelf ? fromRight : fromBottom),
  SpecialRequest: { ...asModal, gestureEnabled: false },
  Account: fromBottom,
  // Below it lie the forms that led here, and they are spent: its way back leads to the tabs.
  Order: ({ route }) => ({ ...(!!route.params?.fromRating && { gestureEnabled: false }) }),
  ShopperOrderTip: { ...fromRight, gestureEnabled: false },
  // Below it lies the offer of the pass that has just been bought.
  AddPreferredShopper: ({ route }) => ({
    ...fromRight,
    ...(!!route.params?.didPurchaseUnlimited && { gestureEnabled: false }),
  }),
  AddOrderToCartActionSheet: fromBottom,
  SavingsSummary: isTablet ? ModalTransition : asModal,
  Referral: fromBottom,
  ReferralTermsConditions: fromBottom,
  DietaryPreferencesScreen: ({ route }) => (route.params?.isQuiz ? fromBottom : fromRight),
  LeaveFeedback: fromBottom,
};

/** How screens inside the tab "Shop" come. */
export const SHOP_PRESENTATIONS: Presentations = { CategorySubnavScreen: NoTransition };

/** How screens inside "Cart" come, where a stray swipe must not undo a step of the checkout. */
export const CART_PRESENTATIONS: Presentations = {
  CartDeliveryWindows: { gestureEnabled: false },
  Checkout: { gestureEnabled: false },
  AlcoholTerms: fromBottom,
  LoyaltyProgramForm: fromBottom,
};
