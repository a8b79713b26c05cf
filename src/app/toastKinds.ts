import { LostStepsToast } from '../catalog/LostStepsToast';
import { AddItemToCartToast } from '../components/toast/AddItemToCartToast';
import { MissingVariationToast } from '../components/toast/MissingVariationToast';
import { TextToast } from '../components/toast/TextToast';
import type { ToastKinds } from '../components/toast/Toast';
import { CouponNoLongerAppliedToast } from '../coupons/CouponNoLongerAppliedToast';
import { CouponProgressToast } from '../coupons/CouponProgressToast';
import { PpoPackPurchaseToast } from '../membership/PpoPackPurchaseToast';
import { PpoUpgradeToast } from '../membership/PpoUpgradeToast';
import { FavoritesUpdatedToast } from '../my-items/FavoritesUpdatedToast';
import { ProductFeedbackToast } from '../orders/ProductFeedbackToast';
import { PreferredShopperToast } from '../preferences/PreferredShopperToast';
import { CartQualifiesForPromotionToast } from '../promotions/CartQualifiesForPromotionToast';
import { OrderDiscountToast } from '../promotions/OrderDiscountToast';
import { PromoProgressToast } from '../promotions/PromoProgressToast';

/** A domain adds a line for each kind of toast that it draws. */
export const toastKinds: Required<ToastKinds> = {
  ADD_ITEM_TO_CART_TOAST: () => AddItemToCartToast,
  CANNOT_OPEN_CUSTOM_PRODUCT: () => TextToast,
  CART_QUALIFIES_FOR_PROMOTION: () => CartQualifiesForPromotionToast,
  CART_STEPS_LOST: () => LostStepsToast,
  CHANGE_STORE_TO_ADD_ITEM: () => TextToast,
  CHANGE_STORE_TO_OPEN_INFO: () => TextToast,
  COUPON_NO_LONGER_APPLIES: () => CouponNoLongerAppliedToast,
  COUPON_PROGRESS_TOAST: () => CouponProgressToast,
  FAVORITES_UPDATED: () => FavoritesUpdatedToast,
  MISSING_VARIATION_TOAST: () => MissingVariationToast,
  ORDER_DISCOUNT_TOAST: () => OrderDiscountToast,
  PREFFERED_SHOPPER_TOAST: () => PreferredShopperToast,
  PPO_UPGRADE_TOAST: () => PpoUpgradeToast,
  PPO_PACK_PURCHASE: () => PpoPackPurchaseToast,
  PRODUCT_FEEDBACK_TOAST: () => ProductFeedbackToast,
  PRODUCT_NO_LONGER_SOLD: () => TextToast,
  PROMO_PROGRESS: () => PromoProgressToast,
};
