import { CouponClippingModal } from './details/CouponClippingModal';
import { CouponDetailsActionSheetOrModal } from './details/CouponDetailsActionSheetOrModal';
import { CouponTermsActionSheetOrModal } from './details/CouponTermsActionSheetOrModal';
import { CouponGallery } from './gallery/CouponGallery';
import { MixAndMatchPage } from './mix-and-match/MixAndMatchPage';

export const couponScreens = {
  MixAndMatchPage: () => MixAndMatchPage,
};
export const couponGalleryScreens = {
  CouponGallery: () => CouponGallery,
};
export const couponSheets = {
  CouponDetailsActionSheetOrModal: () => CouponDetailsActionSheetOrModal,
  CouponTermsActionSheetOrModal: () => CouponTermsActionSheetOrModal,
};
export const couponModals = {
  CouponClippingModal: () => CouponClippingModal,
};
