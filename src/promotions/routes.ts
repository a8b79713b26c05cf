import { FreeDeliveryModal, OrderDiscountModal } from './modals/MarketingPromoModal';

export const promotionModals = {
  OrderDiscountModal: () => OrderDiscountModal,
  FreeDeliveryModal: () => FreeDeliveryModal,
};
