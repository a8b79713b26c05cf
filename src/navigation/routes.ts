/** Parameters of a screen whose own type is still to come with it. */
type Open = Record<string, unknown> | undefined;

/** Every route and what it takes. */
export type Routes = {
  // The root navigator shows one of these four.
  AppUpdate: undefined;
  AppLoading: undefined;
  Auth: undefined;
  App: undefined;

  Tabs: Open;
  Home: Open;
  Shop: Open;
  Deals: Open;
  MyItemsScreen: Open;
  Orders: Open;

  // Above the tabs, from anywhere.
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
  AdvancedSecurity: Open;
  TwoFactorAuth: Open;
  AccountDetails: Open;
  VerifyCode: Open;
  CardBenefitsDetailsPage: Open;
  LarkoWebView: { sourceURL: string; title?: string };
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
  SecurityMethodsActionSheet: Open;
  SoftPromptActionSheetOrModal: Open;
  Login: Open;
  SignUp: Open;
  SearchFilterActionSheet: Open;
  MessagingShopperActionSheet: Open;
  VisaBenefitsSheet: Open;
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

  // On the way in.
  AuthNewAddress: Open;
  AuthEditAddress: Open;
  AuthChangeStore: Open;
  Welcome: Open;
  Carousel: Open;
  WelcomeNameForm: Open;
  Registration: Open;
};
export type RouteName = keyof Routes;

/** Reached through "Tabs", from any screen above them. */
export const TABS: readonly RouteName[] = ['Home', 'Shop', 'Deals', 'MyItemsScreen', 'Orders'];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
