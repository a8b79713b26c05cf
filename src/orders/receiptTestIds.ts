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

export const ORDERS = { ADD_ORDER_TO_CART: 'addOrderToCart-${0}' } as const;
