import type { AuthChannel } from '../auth/AuthPreferences';

/** Parameters of a screen whose own type is still to come with it. */
type Open = Record<string, unknown> | undefined;

/** The root navigator shows one of these four. */
export type RootRoutes = {
  AppUpdate: undefined;
  AppLoading: undefined;
  Auth: undefined;
  App: undefined;
};
export type TabRoutes = {
  Home: Open;
  Shop: Open;
  Deals: Open;
  MyItemsScreen: Open;
  Orders: Open;
};
/** Inside the tabs. */
export type InnerTabRoutes = {
  CategorySubnavScreen: Open;
};

/** Full screens above the tabs, opened from anywhere. */
export type CommonRoutes = {
  ChangeStore: Open;
  ProductDetails: Open;
  SpecialRequest: Open;
  Account: Open;
  Cart: Open;
  Addresses: Open;
  ShopperOrderTip: Open;
  OrderRating: Open;
  Order: Open;
  OrderHelp: Open;
  OrderChangePhone: Open;
  OrderPaymentDetails: Open;
  OrderDetails: Open;
  OrderSimpleReceipt: Open;
  OrderTipCustomOption: Open;
  OrderPlaced: Open;
  OrderReschedule: Open;
  AddInstructionsForm: Open;
  MixAndMatchPage: Open;
  BulkAddScreen: Open;
  NewFavoriteGroupScreen: Open;
  NewFavoriteGroupSelectionScreen: Open;
  SeasonalLandingPage: Open;
  SearchScreen: Open;
  DealsCategoryScreen: Open;
  SavingsSummary: Open;
  OrderSearch: Open;
  Referral: Open;
  ReferralTermsConditions: Open;
  AddCustomFeedback: Open;
  AddPreferredShopper: Open;
  DietaryPreferencesScreen: Open;
  DietaryPreferencesConfirmedScreen: Open;
  PreferredShopperMembership: Open;
  PreferredShoppers: Open;
  ShopperUnpaired: Open;
  AdvancedSecurity: undefined;
  TwoFactorAuth: undefined;
  AccountDetails: Open;
  /** The channels come along when a sign-in waits for its code. */
  VerifyCode: { isFromLogin?: boolean; channels?: AuthChannel[] } | undefined;
  CardBenefitsDetailsPage: Open;
  LeaveFeedback: Open;
  LarkoWebView: { sourceURL: string; title?: string };
};
/** Bottom sheets, centred cards on tablets. */
export type SheetRoutes = {
  CheckoutPaymentMethodSheet: Open;
  PromoOverviewActionSheet: Open;
  PromotionDetailsActionSheet: Open;
  PpoUpgradeScreen: Open;
  FavoritesActionSheet: Open;
  PpoPacksActionSheetOrModal: Open;
  CouponTermsActionSheetOrModal: Open;
  SubstitutionsActionSheetOrModal: Open;
  CouponDetailsActionSheetOrModal: Open;
  VariationPickerActionSheetOrModal: Open;
  TermsActionSheetOrModal: Open;
  HealthyChoiceActionSheet: Open;
  AddOrderToCartActionSheet: Open;
  ProductFeedbackActionSheet: Open;
  RegistrationActionSheetOrModal: Open;
  LoginOrSignUp: Open;
  FeedbackEducationActionSheet: Open;
  SecurityMethodsActionSheet: { channels: AuthChannel[]; resolve?: (hasSent: boolean) => void };
  SoftPromptActionSheetOrModal: Open;
  Login: Open;
  SignUp: Open;
  SearchFilterActionSheet: Open;
  MessagingShopperActionSheet: Open;
  VisaBenefitsSheet: Open;
};
/** Centred cards. */
export type ModalRoutes = {
  PpoPacksPostCheckoutPurchaseModal: Open;
  PpoPacksPostCheckoutFreePassModal: Open;
  LearnMoreModal: Open;
  ClearSearchHistoryModal: Open;
  OrderDiscountModal: Open;
  FreeDeliveryModal: Open;
  StoreDiscoveryModal: Open;
  RemoveShopperModal: Open;
  RescheduleClosedModal: Open;
  CouponClippingModal: Open;
  ChangeStoreModal: Open;
};

/** On the way in. */
export type AuthRoutes = {
  AuthNewAddress: Open;
  AuthEditAddress: Open;
  AuthChangeStore: Open;
  Welcome: Open;
  Carousel: Open;
  WelcomeNameForm: Open;
  Registration: Open;
};

/** Every route and what it takes. */
export type Routes = RootRoutes & { Tabs: Open } & TabRoutes &
  InnerTabRoutes &
  CommonRoutes &
  SheetRoutes &
  ModalRoutes &
  AuthRoutes;
export type RouteName = keyof Routes;

/** Reached through "Tabs", from any screen above them. */
export const TABS: readonly RouteName[] = ['Home', 'Shop', 'Deals', 'MyItemsScreen', 'Orders'];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
