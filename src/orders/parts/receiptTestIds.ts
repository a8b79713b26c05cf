// The test ids of the order and receipt screens. `format` fills their places.

export const RECEIPT = {
  PRODUCT_CARD_QUANTITY: 'productQuantity',
  PRODUCT_CARD_PRICE: 'productPrice',
  PRODUCT_CARD_SALE_PRICE: 'productSalePrice',
  RECEIPT_PAGE_HEADER: 'pageHeader',
  /** The row's index, in this and the next two. */
  PRODUCT_CARD_DELIVERED: 'deliveredProduct-${0}',
  PRODUCT_CARD_MISSING: 'missingProduct-${0}',
  /** Then the id of the requested product. */
  PRODUCT_CARD_SUBBED: 'substitutedProduct-${0}-${1}',
  /** The product's id. */
  DETAILS_PRODUCT_CARD: 'orderDetailsProductCard-${0}',
  ADD_ALL_ITEMS_TO_CART: 'addAllItemsToCart',
  REPORT_PRODUCT_ISSUE: 'reportProductIssue',
  RECEIPT_PAGE: 'receiptPage',
  RECEIPT_PAGE_SCROLLVIEW: 'receiptPageScrollView',
  STATUS_TITLE: 'status title',
  STATUS_NUMBER: 'status number',
  STATUS_IMAGE: 'status image',
  BACK_BUTTON: 'receipt back button',
  RESCHEDULE_WARNING_BOX: 'rescheduleWarningBox',
} as const;

export const ADD_ORDER_PAGE = { CONTINUE_TO_CART: 'continueToCartButton' } as const;

export const ORDERS = {
  ORDERS_PAGE: 'ordersPage',
  GO_TO_SEARCH_BUTTON: 'ordersGoToSearch',
  /** The order's id. */
  ADD_ORDER_TO_CART: 'addOrderToCart-${0}',
} as const;

export const ORDER_LIST_ITEM = {
  /** The card's index and "Pickup" or "Delivery", in this and the next two. */
  CANCELLED_ORDER_TEST_ID: 'cancelledOrder-${0}-${1}',
  OPEN_ORDER_TEST_ID: 'openOrder-${0}-${1}',
  DELIVERED_ORDER_TEST_ID: 'deliveredOrder-${0}-${1}',
  /** The status and the count. */
  ITEM_COUNT: 'itemCount-${0}-${1}',
  DATE_STATUS_TEXT_ID: 'orderDateStatus',
} as const;

export const ORDER_FOOTER = { ORDER_FOOTER_HELP_BUTTON: 'orderFooterHelp' } as const;

export const FEEDBACK = {
  /** The stars. */
  FEEDBACK_ORDER_SHOPPER_RATING_SECTION: 'shopperRating-${0}',
  /** The dollars. */
  FEEDBACK_ORDER_SHOPPER_TIP_SECTION: 'shopperTip-${0}',
} as const;

export const TIP_AND_RATING = {
  DRIVER_RATING_PREVIEW: 'driverRatingPreview',
  RATING_STARS: 'ratingStars',
  RATING_STAR: 'ratingStar',
  FILLED_STAR: 'filledStar',
} as const;
