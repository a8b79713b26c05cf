/*
 * Lists the screens, sheets and modals of promotions under the names by which navigation opens
 * them, such as `PromoOverviewActionSheet`. Each entry is a function that returns the component,
 * not the component itself, so it has to be called first.
 */
import { FreeDeliveryModal, OrderDiscountModal } from './modals/MarketingPromoModal';
import { PromoProductsScreen } from './products/PromoProductsScreen';
import { PromoOverviewActionSheet } from './sheets/PromoOverviewActionSheet';
import { PromotionDetailsActionSheet } from './sheets/PromotionDetailsActionSheet';
import { TermsActionSheetOrModal } from './sheets/TermsActionSheetOrModal';

/** Inside "Cart". */
export const promotionCartScreens = {
  PromoProductsScreen: () => PromoProductsScreen,
};

export const promotionSheets = {
  PromoOverviewActionSheet: () => PromoOverviewActionSheet,
  PromotionDetailsActionSheet: () => PromotionDetailsActionSheet,
  TermsActionSheetOrModal: () => TermsActionSheetOrModal,
};

export const promotionModals = {
  OrderDiscountModal: () => OrderDiscountModal,
  FreeDeliveryModal: () => FreeDeliveryModal,
};
