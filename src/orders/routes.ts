import { OrderChangePhone } from './change-phone/OrderChangePhone';
import { OrderTipCustomOption } from './custom-tip/OrderTipCustomOption';
import { OrderHelp } from './help/OrderHelp';
import { FeedbackEducationActionsheet } from './item-feedback/FeedbackEducationActionsheet';
import { ProductFeedbackActionSheet } from './item-feedback/ProductFeedbackActionSheet';
import { OrderDetails } from './items/OrderDetails';
import { Orders } from './list/Orders';
import { MessagingShopperActionSheet } from './messaging/MessagingShopperActionSheet';
import { Order } from './order-screen/Order';
import { OrderPaymentDetails } from './payment-details/OrderPaymentDetails';
import { AddCustomFeedback } from './rating/AddCustomFeedback';
import { OrderRating } from './rating/OrderRating';
import { AddOrderToCartActionSheet } from './reorder/AddOrderToCartActionSheet';
import { OrderReschedule } from './reschedule/OrderReschedule';
import { RescheduleClosedModal } from './reschedule/RescheduleClosedModal';
import { OrderSimpleReceipt } from './simple-receipt/OrderSimpleReceipt';
import { ShopperOrderTip } from './tip/ShopperOrderTip';

export const orderTabs = {
  Orders: () => Orders,
};

export const orderScreens = {
  Order: () => Order,
  OrderDetails: () => OrderDetails,
  OrderPaymentDetails: () => OrderPaymentDetails,
  OrderChangePhone: () => OrderChangePhone,
  OrderHelp: () => OrderHelp,
  OrderTipCustomOption: () => OrderTipCustomOption,
  ShopperOrderTip: () => ShopperOrderTip,
  OrderRating: () => OrderRating,
  AddCustomFeedback: () => AddCustomFeedback,
  OrderSimpleReceipt: () => OrderSimpleReceipt,
  OrderReschedule: () => OrderReschedule,
  AddOrderToCartActionSheet: () => AddOrderToCartActionSheet,
};

export const orderSheets = {
  MessagingShopperActionSheet: () => MessagingShopperActionSheet,
  ProductFeedbackActionSheet: () => ProductFeedbackActionSheet,
  FeedbackEducationActionSheet: () => FeedbackEducationActionsheet,
};

export const orderModals = {
  RescheduleClosedModal: () => RescheduleClosedModal,
};
