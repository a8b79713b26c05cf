import { ICONS } from '../components/icons/ICONS';
import { showToast } from '../components/toast/toastActions';
import { TEXT } from '../text/TEXT';

export const showItemAddedToCartToast = (text: string = TEXT.RECEIPT_ITEM_ADDED_TO_CART) =>
  showToast({
    type: 'ADD_ITEM_TO_CART_TOAST',
    toastProps: {
      icon: { name: ICONS.CHECK_CIRCLE_FILLED, color: 'TEAL', backgroundColor: 'WHITE' },
      text,
    },
  });
export const showSwitchStoresToAddItemToast = () =>
  showToast({
    type: 'CHANGE_STORE_TO_ADD_ITEM',
    actionable: true,
    toastProps: { text: TEXT.RECEIPT_SWITCH_STORES_TO_ADD_ITEM },
  });
export const showSwitchStoresToOpenItemInfo = () =>
  showToast({
    type: 'CHANGE_STORE_TO_OPEN_INFO',
    actionable: true,
    toastProps: { text: TEXT.RECEIPT_SWITCH_STORES_TO_OPEN_INFO },
  });
export const showCannotOpenCustomProduct = () =>
  showToast({
    type: 'CANNOT_OPEN_CUSTOM_PRODUCT',
    actionable: true,
    toastProps: { text: TEXT.CANNOT_OPEN_SPECIAL_REQUEST },
  });
export const showNoLongerSold = () =>
  showToast({
    type: 'PRODUCT_NO_LONGER_SOLD',
    actionable: true,
    toastProps: { text: TEXT.RECEIPT_NO_LONGER_SOLD },
  });
export const showProductFeedbackToast = (lineId: number, feedback: string) =>
  showToast({
    type: 'PRODUCT_FEEDBACK_TOAST',
    toastId: `report-${lineId}`,
    toastProps: { feedback },
  });
