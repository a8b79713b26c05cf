import { AddItemToCartToast } from '../components/Toast/AddItemToCartToast';
import { MissingVariationToast } from '../components/Toast/MissingVariationToast';
import { TextToast } from '../components/Toast/TextToast';
import type { ToastKinds } from '../components/Toast/Toast';

/** A domain adds a line for each kind of toast that it draws. */
export const toastKinds: ToastKinds = {
  ADD_ITEM_TO_CART_TOAST: () => AddItemToCartToast,
  CANNOT_OPEN_CUSTOM_PRODUCT: () => TextToast,
  CHANGE_STORE_TO_ADD_ITEM: () => TextToast,
  CHANGE_STORE_TO_OPEN_INFO: () => TextToast,
  MISSING_VARIATION_TOAST: () => MissingVariationToast,
};
