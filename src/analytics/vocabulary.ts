/** What events and their properties are called. Every text is sent as it stands here, also the odd ones. */

// Products, lists and search
export const PRODUCT_EVENTS = {
  ADD: '${0} Product Added To ${1}',
  REMOVE: '${0} Product Removed From ${1}',
  VIEWED: '${0} Product Viewed',
  CLICKED: '${0} Product Clicked',
} as const;
/**
 * These fill the first placeholder of PRODUCT_EVENTS: SEARCH with VIEWED gives "Search Product
 * Viewed". Each text thus becomes part of an event's name, and changing one renames the events
 * built with it. SEASONAL is in lower case, so its events begin that way too: "seasonal Product
 * Viewed".
 */
export const PRODUCT_SOURCES = {
  BUY_AGAIN: 'Buy Again',
  FAVORITES: 'Favorites',
  CART: 'Cart',
  ORDER: 'Order',
  FROM_DETAIL: 'From Detail',
  SEARCH: 'Search',
  SHELF: 'Shelf',
  ACTION_SHEET: 'Action Sheet',
  BUNDLE: 'Bundle',
  SAVINGS: 'Savings',
  MIX_AND_MATCH: 'Mix and Match',
  PAST_ORDER: 'Past Order',
  SEASONAL: 'seasonal',
} as const;
/**
 * These are values of a property and not parts of a name, hence the lower case. SEARCH is "search"
 * here but "Search" among the sources, so the two objects cannot stand in for each other.
 */
export const SCREEN_LOCATIONS = {
  HOME: 'home',
  CART: 'cart',
  DETAIL: 'detail',
  SEARCH: 'search',
  ORDER_SEARCH: 'order_search',
  SHOP: 'shop',
  SAVINGS: 'savings',
} as const;
/**
 * The same list has three spellings in this vocabulary: this one, "Buy Again" as a source and
 * "buy_again" in MY_ITEMS_EVENTS. Each belongs to its own use.
 */
export const PRODUCT_LOCATIONS = {
  MY_ITEMS_BUY_AGAIN: 'my_items_buy_again',
} as const;
/**
 * Has no placeholder and can be tracked as it stands, whereas the texts of PRODUCT_EVENTS must go
 * through nameEvent first.
 */
export const SEARCH_EVENTS = {
  PRODUCT_SEARCHED: 'Product Searched',
} as const;
/**
 * The keys CLICKED and VIEWED come back in other objects with other texts, so it is the object
 * that decides which event is meant.
 */
export const FILTER_EVENTS = {
  CLICKED: 'Filter Clicked',
  VIEWED: 'Filter Viewed',
} as const;
export const AUTOCOMPLETE = {
  SUGGESTION_VIEWED: 'Autocomplete Suggestion Viewed',
  SUGGESTION_CLICKED: 'Autocomplete Suggestion Clicked',
} as const;
/**
 * A value and not an event. As everywhere here, "as const" keeps the exact text as its type, so
 * that it is not widened to string.
 */
export const TAB_BAR = {
  DISPLAY_PLACEMENT: 'bottom',
} as const;
/**
 * The key speaks of a tab and the text of a link. Look for the text, not the key, when comparing
 * with recorded events.
 */
export const APP_TAB_NAVIGATION = {
  TAB_CLICKED: 'Navigation Bar Link Clicked',
} as const;

// Generic interface events
export const GENERIC_EVENTS = {
  LINK_CLICKED: 'Link Clicked',
  LINK_VIEWED: 'Link Viewed',
} as const;
export const MODAL_EVENTS = {
  MODAL_MESSAGE_VIEWED: 'Modal Message Viewed',
  MODAL_BUTTON_CLICKED: 'Modal Button Clicked',
} as const;
/**
 * Two kinds of text share this object: the two with capitals are names of events, the three in
 * lower case are values.
 */
export const ACTION_SHEET = {
  ACTION_SHEET_VIEWED: 'Action Sheet Viewed',
  BUTTON_CLICKED: 'Action Sheet Button Clicked',
  REGISTRATION: 'registration',
  LEAD_GEN_PROMO: 'lead_gen_promo',
  SIGNUP: 'signup',
} as const;
/**
 * The last entry is a value, although it stands among event names.
 */
export const TOAST_EVENTS = {
  TOAST_NOTIFICATION_VIEWED: 'Toast Notification Viewed',
  TOAST_NOTIFICATION_CLICKED: 'Toast Notification Clicked',
  TOAST_NOTIFICATION_ACTION: 'tap_to_view',
} as const;

// Sign-in, account and store choice
export const LOGIN_EVENTS = {
  LOGIN_VIEWED: 'Login Screen Viewed',
  LOGIN_COMPLETED: 'Login Completed',
  LOGIN_ERROR: 'Login Error',
} as const;
/**
 * The step event ends in "Complete" while its key and the event of the whole registration say
 * "Completed", so a text cannot be derived from its key.
 */
export const REGISTRATION_EVENTS = {
  REGISTRATION_SCREEN_VIEWED: 'Registration Screen Viewed',
  REGISTRATION_STEP_COMPLETED: 'Registration Step Complete',
  REGISTRATION_COMPLETED: 'Registration Completed',
  REGISTRATION_ERROR: 'Registration Error',
} as const;
export const AUTH_EVENTS = {
  STARTED_SIGNUP: 'Started Signup',
} as const;
/**
 * CONTINUE_ entries carry the prefix "cont_", AUTH_SOURCE_ entries the bare name of the provider.
 * Cutting off the prefix does not lead from one to the other: Facebook is "cont_fb" in the first
 * group and "facebook" in the second.
 */
export const USER_AUTH_TYPE = {
  CONTINUE_SIGNUP: 'cont_sign_up',
  CONTINUE_APPLE: 'cont_apple',
  CONTINUE_GOOGLE: 'cont_google',
  CONTINUE_FB: 'cont_fb',
  CONTINUE_GUEST: 'cont_guest',
  CONTINUE_LOGIN: 'cont_login',
  AUTH_SOURCE_GOOGLE: 'google',
  AUTH_SOURCE_FACEBOOK: 'facebook',
  AUTH_SOURCE_APPLE: 'apple',
} as const;
/**
 * These names end in "Pressed", so a search for events that end in "Clicked" does not find them.
 */
export const WELCOME_LINKS = {
  TERMS_OF_SERVICE: 'Terms of Service Link Pressed',
  PRIVACY_POLICY: 'Privacy Policy Link Pressed',
  DONT_SELL_MY_DATA: 'Dont Sell My Data Link Pressed',
} as const;
/**
 * The quotes are plain ones, so the placeholder of CAROUSEL_SCREEN stays in the text until it is
 * formatted: the value 2 gives "Carousel_2". The other entries are complete.
 */
export const CAROUSEL_VALUES = {
  CAROUSEL_SCREEN: 'Carousel_${0}',
  LOCATION: 'home',
  SKIP: 'skip',
  NEXT: 'next',
  GET_STARTED: 'get_started',
} as const;
export const TWO_FACTOR_EVENTS = {
  AUTHENTICATION_ERROR: 'Authentication Error',
} as const;
export const TWO_FACTOR_VALUES = {
  SEND_CODE: 'send_code',
  TURN_OFF_AUTHENTICATION: 'turn_off_authentication',
  RESEND_CODE: 'resend_code',
  VERIFY: 'verify',
  TWO_FACTOR_AUTHENTICATION: 'two_factor_authentication',
  AUTHENTICATION_CODE_ENTER: 'authentication_code_enter',
} as const;
/**
 * The key tells of an address that could not be created, but what is sent speaks of a zip code
 * check.
 */
export const ADDRESSES = {
  ADDRESS_CREATION_FAILURE: 'Zipcode Error Checked',
} as const;
export const CHANGE_STORE_EVENTS = {
  AVAILABLE_STORE_VIEWED: 'Available Store Viewed',
  AVAILABLE_STORE_CLICKED: 'Available Store Clicked',
} as const;
/**
 * The text of BROWSE_NEW_STORES is in the singular, unlike that of BROWSE_STORES, so it has to be
 * taken from here and not built from the key.
 */
export const STORE_DISCOVERY_VALUES = {
  BROWSE_STORES: 'browse_stores',
  BROWSE_AISLES: 'browse_aisles',
  STORE_SELECTOR_MODAL: 'store_selector_modal',
  BROWSE_NEW_STORES: 'browse_new_store',
} as const;

// Push prompts
export const IOS_SOFT_PROMPT_ANALYTICS = {
  OPEN_SETTINGS: 'open_settings',
  ACCEPT: 'opt_in',
  DECLINE: 'no_opt_in',
} as const;
/**
 * The answers are the same two texts as for the soft prompt. The value alone does not tell which
 * prompt was answered; the event has to say that by other means.
 */
export const IOS_SYSTEM_PROMPT_ANALYTICS = {
  ACCEPT_SYSTEM: 'opt_in',
  DECLINE_SYSTEM: 'no_opt_in',
} as const;

// Checkout, tips and backup items
export const CHECKOUT_EVENTS = {
  STARTED: 'Checkout Started',
  STEP_VIEWED: 'Checkout Step Viewed',
  STEP_COMPLETED: 'Checkout Step Completed',
  STEP_ERROR: 'Checkout Step Error',
  COMPLETE_STARTED: 'Checkout Complete Button Clicked',
  DELIVERY_WINDOW_CLICKED: 'Checkout Change Delivery Window Clicked',
  COMPLETED: 'Checkout Completed',
  CART_STEP: { step_type: 'Shopping Cart' },
  ALCOHOL_TERMS_STEP: { step_rank: 0, step_type: 'Alcohol Terms' },
  CHOOSE_WINDOW_STEP: { step_rank: 1, step_type: 'Delivery Window' },
  MEMBERSHIP_STEP: { step_rank: 2, step_type: 'Create Membership' },
  EDIT_ADDRESS_STEP: { step_rank: 3, step_type: 'Edit Address' },
  SUB_PREFERENCE_STEP: { step_rank: 4, step_type: 'Substitution Preference' },
  REWARDS_STEP: { step_rank: 5, step_type: 'Loyalty Program' },
  PAYMENT_STEP: { step_rank: 6, step_type: 'Edit Payment' },
  EDIT_INSTRUCTION_STEP: { step_rank: 7, step_type: 'Edit Instruction' },
  EARLY_DELIVERY_STEP: { step_rank: 8, step_type: 'early_delivery' },
} as const;
export const PROMO_CODE_EVENTS = {
  ORDER_PROMO_SUBMITTED: 'Order Promo Submitted',
} as const;
export const SHOPPER_TIP_TYPE = {
  CUSTOM: 'custom',
  RECOMMENDED: 'recommended',
} as const;
/**
 * The two modal entries repeat MODAL_EVENTS word for word, so both objects lead to the same event
 * names. Changing one without the other would split them.
 */
export const SUBSTITUTION_EVENTS = {
  BACKUP_SELECTOR_VIEWED: 'Backup Selector Viewed',
  BACKUP_PRODUCT_VIEWED: 'Backup Product Viewed',
  BACKUP_PRODUCT_SEARCHED: 'Backup Product Searched',
  BACKUP_PREFERENCE_SELECTED: 'Backup Preference Selected',
  BACKUP_PREFERENCE_SAVED: 'Backup Preference Saved',
  PRODUCT_INSTRUCTIONS_CLICKED: 'Product Instructions Clicked',
  SUBSTITUTION_PREFERENCES_UPDATED: 'Substitution Preferences Updated',
  MODAL_MESSAGE_VIEWED: 'Modal Message Viewed',
  MODAL_BUTTON_CLICKED: 'Modal Button Clicked',
} as const;
export const SUBSTITUTION_SEARCH_TYPES = {
  AUTOCOMPLETE: 'autocomplete',
  REGULAR: 'regular',
} as const;
/**
 * These values are written with capitals and spaces, like names of events, while the search and
 * suggestion types around them are in lower case.
 */
export const SUBSTITUTION_BACKUP_PREFERENCE_TYPES = {
  BACKUP_ITEM: 'Backup Item',
  DO_NOT_SUB: 'Do Not Sub',
} as const;
export const SUBSTITUTION_BACKUP_SUGGESTION_TYPES = {
  SEARCH: 'search',
  GENERIC: 'generic',
  PERSONALIZED: 'personalized',
} as const;
/**
 * Joined with a hyphen, where other values use an underscore. The action sheet is also a product
 * source, spelled "Action Sheet" there.
 */
export const SUBSTITUTION_BACKUP_SELECTOR_TYPES = {
  ACTION_SHEET: 'action-sheet',
  ON_PAGE: 'on-page',
} as const;

// Orders
export const ORDER_EVENTS = {
  PRODUCTS_UPDATED: 'Order Product List Updated',
  CANCELLED: 'Order Cancelled',
  ITEM_ISSUE_REPORTED: 'Item Issue Reported',
  ORDER_LIST_ITEM_VIEWED: 'Order Viewed',
  ORDER_LIST_ITEM_CLICKED: 'Order Clicked',
  PAST_ORDER_PRODUCT_VIEWED: 'Past Order Product Viewed',
  PAST_ORDER_ADD_TO_CART_CLICKED: 'Past Order Add to Cart Clicked',
  POST_ORDER_TIMELINE_VIEWED: 'Post Order Timeline Viewed',
} as const;
/**
 * The later texts do not follow their keys: ORDER_PROCESSED is "shopping_complete" and
 * ORDER_DELIVERED is "shopping_delivered". Putting a status into lower case therefore does not
 * give its stage. A claimed order has two stages, editable and locked.
 */
export const ORDER_STAGES = {
  ORDER_PLACED: 'order_placed',
  ORDER_CLAIMED_EDITABLE: 'order_claimed_editable',
  ORDER_CLAIMED_LOCKED: 'order_claimed_locked',
  ORDER_SHOPPING: 'shopping_in_progress',
  ORDER_PROCESSED: 'shopping_complete',
  ORDER_DELIVERED: 'shopping_delivered',
  ORDER_READY_FOR_PICKUP: 'ready_for_pickup',
} as const;
/** What became of a line of an order. */
export const PAST_ORDER_PROPERTIES = {
  DELIVERED: 'delivered',
  SUBSTITUTED_DELIVERED: 'substituted_delivered',
  SUBSTITUTED_REQUESTED: 'substituted_requested',
  OUT_OF_STOCK: 'out_of_stock',
} as const;
/**
 * A first tip and a changed one have separate names, as do the rating of the shopper and that of
 * the order, so a count of one leaves out the other.
 */
export const SHOPPER_EVENTS = {
  TIPPED: 'Shopper Tipped',
  TIP_UPDATED: 'Tip Updated',
  RATED: 'Shopper Rated',
  ORDER_RATED: 'Order Rated',
} as const;
export const ORDER_HELP_EVENTS = {
  QUESTION_CLICKED: 'FAQ Clicked',
} as const;
export const MESSAGE_EDUCATIONAL_ACTION_SHEET = {
  MESSAGE_SHOPPER_STARTED: 'Message Shopper Started',
} as const;
export const CART_EVENTS = {
  SPECIAL_REQUEST_ADDED: 'Special Request Added',
} as const;

// Home and merchandising
export const SHELF_EVENTS = {
  SHELF_VIEW_ALL_CLICKED: 'Shelf View All Clicked',
  SHELF_VIEWED: 'Shelf Viewed',
  SHELF_CATEGORY_CLICKED: 'Shelf Category Clicked',
} as const;
export const PROMOTION_EVENTS = {
  VIEWED: 'Promotion Viewed',
  CLICKED: 'Promotion Clicked',
} as const;
export const QUICK_LINK_EVENTS = {
  VIEWED: 'Quick Link Viewed',
  CLICKED: 'Quick Link Clicked',
} as const;
/**
 * Only COUPON_MODAL_ADDED has a placeholder, and it takes the destination, not the source:
 * nameEvent with "Cart" as its first value gives "Coupon Modal Added to Cart". The "to" is in
 * lower case, unlike in PRODUCT_EVENTS.ADD.
 */
export const COUPON_EVENTS = {
  COUPON_MODAL_MIX_AND_MATCH_CLICKED: 'Coupon Modal Mix and Match Clicked',
  COUPON_MODAL_ADDED: 'Coupon Modal Added to ${0}',
  COUPON_MODAL_VIEWED: 'Coupon Modal Viewed',
  COUPON_MODAL_CLIPPED: 'Coupon Modal Clipped',
} as const;
export const SAVINGS_EVENTS = {
  LIFETIME_SAVINGS_PAGE_VIEWED: 'Lifetime Savings Page Viewed',
} as const;
/**
 * HOME has a capital here but not in SCREEN_LOCATIONS, so the two are different values to whoever
 * compares texts.
 */
export const MARKETING_PROMOTION_MODAL_VALUES = {
  PROMOTION_TERMS: 'promotion_terms',
  MARKETING_PROMOTION: 'marketing_promotion',
  HOME: 'Home',
} as const;

// Customer lists and preferences
export const MY_ITEMS_EVENTS = {
  BUY_AGAIN_NAVIGATED_TO: 'buy_again',
  SPECIAL_REQUESTS_NAVIGATED_TO: 'special_requests',
  FAVORITES_NAVIGATED_TO: 'favorites',
  MY_ITEMS_TAB_SELECTED: 'Tab Selected',
} as const;
/**
 * Apart from the bulk event, these are PRODUCT_EVENTS already filled in: ADD with "From Detail"
 * and "Favorites" gives the text of ADDED_FROM_DETAIL. If a template changes, its counterpart here
 * must change with it, or one action gets two names.
 */
export const FAVORITES_EVENTS = {
  PRODUCT_CLICKED: 'Favorites Product Clicked',
  PRODUCT_ADDED: 'Favorites Product Added To Favorites',
  PRODUCT_REMOVED: 'Favorites Product Removed From Favorites',
  BULK_ADD_TO_CART: 'Favorites Product Bulk Added To Cart',
  ADDED_FROM_DETAIL: 'From Detail Product Added To Favorites',
} as const;
export const FAVORITES_DEFAULT_LIST_NAME = 'larko_all';
/**
 * The same text as FAVORITES_EVENTS.BULK_ADD_TO_CART under another key, so both are recorded as
 * one event.
 */
export const BULK_EVENTS = {
  BULK_ADDED: 'Favorites Product Bulk Added To Cart',
} as const;
export const BUY_AGAIN_EVENTS = {
  BUY_AGAIN_PRODUCT_VISIBILITY_UPDATED: 'Buy Again Product Visibility Updated',
} as const;
export const PREFERRED_SHOPPER_EVENTS = {
  PREFERRED_SHOPPER_LIST_UPDATED: 'Preferred Shopper List Updated',
} as const;
/**
 * ORDER_RATING_V2 is the only text here with capitals. ADD and ADD_SHOPPER are different values,
 * as are REMOVE and REMOVE_SHOPPER.
 */
export const PREFERRED_SHOPPER_VALUES = {
  ADD_SHOPPER: 'add_shopper',
  SKIP_ADD_SHOPPER: 'skip_add_shopper',
  CANCEL_REMOVAL: 'cancel_removal',
  REMOVE_SHOPPER: 'remove_shopper',
  CONTINUE: 'continue',
  SHOPPER_UNPAIRING: 'shopper_unpairing',
  ADD: 'add',
  REMOVE: 'remove',
  SOURCE: 'larko',
  GET_LARKO_PLENARA: 'get_larko_plenara',
  BUY_LARKO_PLENARA: 'buy_larko_plenara',
  REVIEW_PURCHASE: 'review_purchase',
  ORDER_RATING_V2: 'OrderRatingV2',
  NO: 'no',
} as const;
/**
 * The text leaves out the word dietary, so the name of the event alone does not say which
 * preferences were saved.
 */
export const PREFERENCES_EVENTS = {
  DIETARY_PREFERENCES_SAVED: 'Preferences Saved',
} as const;
/**
 * SOURCE has the same text here, in PREFERRED_SHOPPER_VALUES and in MEMBERSHIP_CANCELLATION_TYPES;
 * each holds its own copy, so a change has to be made in all three.
 */
export const PREFERENCES_VALUES = {
  DIETARY_BANNER: 'dietary_banner',
  DIETARY_QUIZ: 'dietary_quiz',
  YES: 'yes',
  NO: 'no',
  DONT_SHOW: 'dont_show',
  CLOSE: 'close',
  SAVE: 'save',
  SOURCE: 'larko',
  SHOP: 'shop',
  DIETARY_PREFERENCES: 'dietary_preferences',
  SEARCH: 'search',
  DIETARY: 'dietary',
  PROMOTION_SHELF: 'promotion_shelf',
} as const;

// Membership, passes and referral
export const MEMBERSHIP_EVENTS = {
  STARTED: 'Started Membership',
  USER_ACQUIRED: 'User Acquired',
  TRIAL_CANCELLED: 'Trial Cancelled',
  MEMBERSHIP_CANCELLED: 'Membership Cancelled',
  UPDATED: 'Membership Updated',
  ORDER_COMPLETED: 'Order Completed',
} as const;
export const PLAN_TYPE = {
  PLAN_TYPE_CLICKED: 'Plan Type Clicked',
  PLAN_TYPE_VIEWED: 'Plan Type Viewed',
} as const;
/**
 * Cancelling, cancellation and keeping each come in two forms, one for the trial and one for the
 * membership, so the caller must know which applies. TRIAL_CANCELLATION lacks the "free" that the
 * other trial texts have.
 */
export const MEMBERSHIP_CANCELLATION_TYPES = {
  CANCEL_FREE_TRIAL: 'cancel_free_trial',
  CANCEL_MEMBERSHIP: 'cancel_membership',
  TRIAL_CANCELLATION: 'trial_cancellation',
  MEMBERSHIP_CANCELLATION: 'membership_cancellation',
  KEEP_FREE_TRIAL: 'keep_free_trial',
  KEEP_MEMBERSHIP: 'keep_membership',
  SOURCE: 'larko',
} as const;
export const MANAGE_MEMBERSHIP_EVENTS = {
  MANAGE_MEMBERSHIP: 'manage_membership',
} as const;
/**
 * CLICKED names the button while VIEWED does not, so one text does not follow from the other by
 * swapping the verb.
 */
export const REFERRAL_EVENTS = {
  VIEWED: 'Referral Viewed',
  CLICKED: 'Referral Button Clicked',
} as const;
