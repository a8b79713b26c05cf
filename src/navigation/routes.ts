import type { CustomerAddress, NewAddress } from '../addresses/CustomerAddress';
import type { AuthChannel } from '../auth/AuthPreferences';
import type { SearchQuery } from '../catalog/queryBuilder';
import type { OrderNote } from '../checkout/newOrderActions';
import type { SubstitutionOption } from '../checkout/SubstitutionOption';
import type { TimeSlot } from '../checkout/TimeSlot';
import type { CardTier, VisaContentView } from '../membership/CardTier';
import type { MembershipPlanRecord } from '../membership/MembershipPlanRecord';
import type { PassPackRecord } from '../membership/PassPackRecord';
import type { PpoPacksParams } from '../membership/PpoPacksParams';
import type { ReferralCampaign } from '../membership/ReferralCodesRecord';
import type { OrderRecord, ReportedProduct } from '../orders/OrderRecord';
import type { PaymentMethodRecord } from '../payments/PaymentMethodRecord';
import type { PreferredShopperRecord } from '../preferences/PreferredShopperRecord';
import type { ProductRecord } from '../products/ProductRecord';
import type { PromotionRecord } from '../products/PromotionRecord';
import type { DeliveryStore } from '../stores/AvailableStores';
import type { ChangeStoreQuestion } from '../stores/ChangeStoreQuestion';
import type { StoreChoice } from '../stores/StoreChoice';
import type { Suggestion } from '../substitutions/SubstitutePreference';

/** Opens a screen inside a stack, above the stack's first one when `initial` is false. */
interface Inner {
  screen?: string;
  params?: object;
  initial?: boolean;
}

interface ChangeStoreParams {
  /** The address to choose a store for; without it the current one. */
  address?: CustomerAddress;
  /** Opened from the list of addresses, where the way to another one leads back to. */
  fromAddress?: boolean;
  isAuthFlow?: boolean;
  resolve?: (chosen: StoreChoice['store']) => void;
}

/** What the search field of a screen reads. */
export interface SearchFieldParams {
  /** Opens the keyboard on arrival, once. */
  autoFocus?: boolean;
  placeholder?: string;
}
export interface SearchParams extends SearchFieldParams {
  query: SearchQuery;
  /** The screen is there for typing: its query is not run, and until another is, "Cancel" leaves it. */
  startingNewSearch?: boolean;
  /** The name of the category that the customer came from; "Categories" for the list of all. */
  prevCategory?: string;
  emptyStateType?: 'savings';
}
/** The term of `query` fills the field. */
export type ShopParams = SearchFieldParams & { query?: SearchQuery };
export interface SearchFilterParams extends Pick<SearchParams, 'query' | 'prevCategory'> {
  /** Hands every change to the search below the sheet. */
  setQuery: (query: SearchQuery) => void;
  /** Leaves that search. */
  goBack: () => void;
}

/** The root navigator shows one of these four. */
export type RootRoutes = {
  AppUpdate: undefined;
  AppLoading: undefined;
  Auth: undefined;
  App: undefined;
};
export type TabRoutes = {
  Home: undefined;
  Shop: Inner | undefined;
  Deals: Inner | undefined;
  /** `initialTab` is one of `MY_ITEMS_TAB_ROUTES`. */
  MyItemsScreen: { initialTab?: string } | undefined;
  Orders: undefined;
};
/** Inside the tab "Shop", the first one first. */
export type ShopRoutes = { CategorySubnavScreen: ShopParams | undefined } & Pick<
  CommonRoutes,
  'SearchScreen'
>;
/** Inside the tab "Deals". */
export type DealsRoutes = Pick<TabRoutes, 'Deals'> &
  Pick<CommonRoutes, 'DealsCategoryScreen'> & {
    SavingsSearch: SearchParams;
    CouponGallery: undefined;
  };

/** Full screens above the tabs, opened from anywhere. */
export type CommonRoutes = {
  ChangeStore: ChangeStoreParams | undefined;
  /** `fromShelf`: it lies on the page of another product. */
  ProductDetails: { product?: ProductRecord; fromShelf?: boolean } | undefined;
  /** A saved request, or the text that a new one begins with. */
  SpecialRequest: { specialRequestId?: number; description?: string } | undefined;
  Account: Inner | undefined;
  Cart: Inner | undefined;
  Addresses: AddressesParams;
  /** With `hideBackButton` there is no way back until a save has ended. */
  ShopperOrderTip: { orderId: number; hideBackButton?: boolean };
  OrderRating: { orderId: number; fromOrderReceipt?: boolean };
  /** `fromRating`: the way back leads past the screens of tip and rating, to the tabs. */
  Order: { orderId: number; fromRating?: boolean };
  OrderHelp: undefined;
  OrderChangePhone: undefined;
  OrderPaymentDetails: { orderId: number };
  OrderDetails: { orderId: number };
  OrderSimpleReceipt: { orderId: number };
  /** `option` is the custom tip so far, in dollars. `onSubmitTip` gets the new one as text: "12.50". */
  OrderTipCustomOption:
    | { option?: number; subTotal?: number; onSubmitTip: (amount: string) => void }
    | undefined;
  OrderPlaced: { orderId: number };
  /** `isFromBranchLink`: a link opened it, so the order's screen does not lie below. */
  OrderReschedule: { order: OrderRecord; isFromBranchLink?: boolean };
  AddOrderToCartActionSheet: {
    /** Its lines carry the products as the store sells them now. */
    order: OrderRecord;
    /** The ids of those that it sells no more. */
    productsToDisable: number[];
    somethingHasChanged: boolean;
  };
  MixAndMatchPage: { coupon_id: string; rootProductId?: number };
  /** `unsavedNote`: what the cart or the open order has refused. */
  AddInstructionsForm: { product: ProductRecord; unsavedNote?: string };
  BulkAddScreen: { groupID: number };
  /** With a `product`, the group is made at once and holds it. */
  NewFavoriteGroupScreen: { product?: ProductRecord } | undefined;
  NewFavoriteGroupSelectionScreen: { groupName: string };
  SeasonalLandingPage: { landingPageSlug?: string; landingPageType?: string } | undefined;
  SearchScreen: SearchParams;
  /** A link brings the category in place of a query. */
  DealsCategoryScreen: { query: SearchQuery } | { category_id: number; category_name?: string };
  SavingsSummary: { goToTimeSaved?: boolean } | undefined;
  OrderSearch: SearchParams;
  Referral: undefined;
  ReferralTermsConditions: { campaign?: ReferralCampaign } | undefined;
  AddCustomFeedback: { orderId: number };
  AddPreferredShopper: { order: OrderRecord; didPurchaseUnlimited?: boolean };
  DietaryPreferencesScreen: { isQuiz: boolean };
  DietaryPreferencesConfirmedScreen: undefined;
  DietaryPreferencesLoadingScreen: undefined;
  PreferredShopperMembership: { order: OrderRecord };
  PreferredShoppers: undefined;
  ShopperUnpaired: { order: OrderRecord };
  AdvancedSecurity: undefined;
  TwoFactorAuth: undefined;
  AccountDetails: undefined;
  /** The channels come along when a sign-in waits for its code. */
  VerifyCode: { isFromLogin?: boolean; channels?: AuthChannel[] } | undefined;
  CardBenefitsDetailsPage: { cardType?: CardTier } | undefined;
  LeaveFeedback:
    | {
        product: ProductRecord;
        /** The title. With "Add" in it the form adds a note, else it changes one. */
        label: string;
        /** The empty text removes the note. */
        onSubmit: (note: string) => void;
        /** Any text shows the form's own placeholder. */
        placeHolderText?: string;
      }
    | undefined;
  LarkoWebView: { sourceURL: string; title?: string };
};
/** The address screens serve the set-up of a new customer, too. */
interface SetUpParams {
  isAuthFlow?: boolean;
}
interface AddressListParams extends SetUpParams {
  hideEdit?: boolean;
  /** Gets the chosen address. Without it the list leads on to the stores of that address. */
  addressSelected?: (address: CustomerAddress) => void;
  /** Gets the store that was chosen for the address, or nothing. */
  resolve?: (chosen?: StoreChoice['store']) => void;
}
/** For the list; in the app for a stack around it, which takes `{ screen: 'Addresses', params }`. */
type AddressesParams =
  | (AddressListParams & { screen?: 'Addresses'; params?: AddressListParams })
  | undefined;
type NewAddressParams = (SetUpParams & { isFromAddresses?: boolean }) | undefined;
/** Without an address the form is empty. */
type EditAddressParams =
  | (Pick<AddressListParams, 'isAuthFlow' | 'resolve'> & { address?: CustomerAddress | NewAddress })
  | undefined;
/** Above the address list. */
type AddressRoutes = {
  NewAddressScreen: NewAddressParams;
  EditAddress: EditAddressParams;
};
/** Inside "Account". */
export type AccountRoutes = Pick<
  CommonRoutes,
  'Account' | 'Addresses' | 'Referral' | 'ReferralTermsConditions'
> & {
  EditAccount: undefined;
  LoyaltyPrograms: undefined;
  Payments: undefined;
  Credits: undefined;
  MembershipCancellation: { plan: Partial<MembershipPlanRecord> } | undefined;
  /** The subscription as it was before it was cancelled. */
  MembershipCancellationConfirmation: { planToCancel: Partial<MembershipPlanRecord> } | undefined;
  DataAndPrivacy: undefined;
  ManageDataAndPrivacy: undefined;
  RequestConfirmation: { requestId: number; requestSubtitle: string; requestDetails: string };
  LoyaltyBarcodeScanner: { onScanSuccess: (text: string) => void; programName?: string };
  LoyaltyProgramForm: {
    programId: number;
    /** Called after a save or a removal, in place of going back. */
    onLoyaltyProgramUpdated?: () => void;
  };
  MembershipWithVisaPage: { selectedPack?: PassPackRecord } | undefined;
};
/** What the registration sheet names as the way on, when a guest is sent there first. */
interface GatedParams {
  gatedSuccessButtonText?: string;
}
interface CartDeliveryWindowsParams extends GatedParams {
  alcoholTermsAccepted?: boolean;
  /** Opened from checkout, which waits for the answer: the chosen window, or none. */
  isEditing?: boolean;
  selectedTimeSlot?: TimeSlot;
  resolve?: (chosen: TimeSlot | null) => void;
}
interface InstructionsParams {
  isPickup: boolean;
  onNoteAdded: (note: OrderNote) => void;
}
/** Inside "Cart", the first one first. */
export type CartRoutes = Pick<AccountRoutes, 'LoyaltyProgramForm' | 'LoyaltyBarcodeScanner'> & {
  ShoppingCart: undefined;
  CartDeliveryWindows: CartDeliveryWindowsParams | undefined;
  Checkout: { selectedTimeSlot?: TimeSlot } | undefined;
  /** With `resolve` the terms are for an order that is placed already, and lead nowhere else. */
  AlcoholTerms: (GatedParams & { resolve?: (isAccepted: boolean) => void }) | undefined;
  CheckoutSubstitutionPreference: {
    substitutionPreference: SubstitutionOption;
    selectionChanged: (section: 'substitutionPreference', chosen: SubstitutionOption) => void;
  };
  CheckoutDeliveryInstructions: InstructionsParams & {
    notes: OrderNote[];
    selectedNote?: string;
    /** "No note" is the empty text. */
    selectionChanged: (section: 'instruction', text: string) => void;
  };
  /** `isNew` when it is opened from the list. */
  CheckoutDeliveryInstructionForm: InstructionsParams & { isNew?: boolean };
  /** `location` is the route that it was opened from. */
  PromoProductsScreen: { promo: PromotionRecord; location?: string };
};
/** What a guest registers for, and where the way leads then. */
export interface AfterRegistration {
  nextScreen?: RouteName;
  otherParams?: object;
  isLeadGenPromo?: boolean;
  isPPOUpgradeTestParam?: boolean;
}
/** Bottom sheets, centred cards on tablets. */
export type SheetRoutes = {
  CheckoutPaymentMethodSheet:
    | {
        /** What the customer has chosen. Without it the default pays. */
        selectedCard?: PaymentMethodRecord;
        selectionChanged: (section: 'paymentMethod', method: PaymentMethodRecord) => void;
        onAddNewPaymentMethod: () => void;
      }
    | undefined;
  PromoOverviewActionSheet: undefined;
  PromotionDetailsActionSheet: { promotion: PromotionRecord };
  /** `source` is one of PRODUCT_SOURCES. */
  FavoritesActionSheet: { product: ProductRecord; source?: string };
  PpoUpgradeScreen: { isPPOMembershipUpgradeReturningUser?: boolean } | undefined;
  PpoPacksActionSheetOrModal: PpoPacksParams | undefined;
  CouponTermsActionSheetOrModal: { disclaimer?: string; expiresAt: string };
  SubstitutionsActionSheetOrModal: {
    product: ProductRecord;
    /** Shown until the first search. */
    suggestedSubs?: Suggestion[];
    /** False when the stored backup can no longer be had. */
    isAvailable?: boolean;
    openFull?: boolean;
    showHeaderInfo?: boolean;
    /** In place of "Do not substitute": a button that only closes the picker. */
    cancelText?: string;
    /** Who waits for the backup saves it too, and says which one is `chosen` so far. */
    resolve?: (backup: ProductRecord) => void;
    chosen?: ProductRecord;
  };
  CouponDetailsActionSheetOrModal: { coupon_id: string; product: ProductRecord };
  VariationPickerActionSheetOrModal: { product: ProductRecord };
  TermsActionSheetOrModal: { promotion: Partial<PromotionRecord> };
  HealthyChoiceActionSheet: undefined;
  ProductFeedbackActionSheet: { order: OrderRecord; product: ReportedProduct };
  RegistrationActionSheetOrModal: AfterRegistration & { resolve?: () => void };
  LoginOrSignUp: undefined;
  FeedbackEducationActionSheet: { fromOrderReceipt?: boolean } | undefined;
  SecurityMethodsActionSheet: {
    channels: AuthChannel[];
    resolve?: (channel: AuthChannel, sent: Promise<unknown>) => void;
  };
  SoftPromptActionSheetOrModal: {
    /** The system's own question was answered with no: only its settings can help now. */
    isPushPermissionsDeclined?: boolean;
    /** The screen below. */
    routeName?: string;
    resolve?: () => void;
  };
  /** With the e-mail address that somebody tried to register. */
  Login: (AfterRegistration & { isFromRegistration?: boolean; email?: string }) | undefined;
  SignUp: undefined;
  /** Names as typed. */
  WelcomeNameForm: { onSubmit?: (firstName: string, lastName: string) => void } | undefined;
  SearchFilterActionSheet: SearchFilterParams;
  MessagingShopperActionSheet: { resolve?: (shallStartMessage: boolean) => void };
  VisaBenefitsSheet: { initialView: VisaContentView };
};
/** Centred cards. */
export type ModalRoutes = {
  PpoPacksPostCheckoutPurchaseModal: undefined;
  /** The last day of the pass, yyyy-MM-dd. */
  PpoPacksPostCheckoutFreePassModal: { passExpiration?: string | null } | undefined;
  LearnMoreModal: undefined;
  ClearSearchHistoryModal: { resolve?: (shallClear: boolean) => void };
  OrderDiscountModal: { promotion: PromotionRecord; resolve?: () => void };
  FreeDeliveryModal: ModalRoutes['OrderDiscountModal'];
  StoreDiscoveryModal: { stores: DeliveryStore[]; resolve?: () => void };
  RemoveShopperModal: { shopperPair: PreferredShopperRecord };
  RescheduleClosedModal: { resolve?: () => void };
  CouponClippingModal: { coupon_id?: string };
  ChangeStoreModal: ChangeStoreQuestion;
  VisaEnrolledModal: undefined;
};

/** Until somebody is signed in. */
export type EntryRoutes = {
  Welcome: undefined;
  Carousel: undefined;
  Registration: undefined;
};
/** From the sign-in to the first store. */
export type SetUpRoutes = {
  Addresses: AddressesParams;
  AuthNewAddress: NewAddressParams;
  AuthEditAddress: EditAddressParams;
  AuthChangeStore: ChangeStoreParams | undefined;
};

/** Every route and what it takes. */
export type Routes = RootRoutes & { Tabs: Inner | undefined } & TabRoutes &
  ShopRoutes &
  DealsRoutes &
  CommonRoutes &
  AddressRoutes &
  AccountRoutes &
  CartRoutes &
  SheetRoutes &
  ModalRoutes &
  EntryRoutes &
  SetUpRoutes;
export type RouteName = keyof Routes;

/** Reached through "Tabs", from any screen above them. */
export const TABS: readonly RouteName[] = ['Home', 'Shop', 'Deals', 'MyItemsScreen', 'Orders'];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
