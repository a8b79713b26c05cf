import { OrderChangePhone } from './change-phone/OrderChangePhone';
import { OrderHelp } from './help/OrderHelp';
import { OrderDetails } from './items/OrderDetails';
import { OrderPaymentDetails } from './payment-details/OrderPaymentDetails';
import { OrderTipCustomOption } from './custom-tip/OrderTipCustomOption';
import { Orders } from './list/Orders';
import { MessagingShopperActionSheet } from './messaging/MessagingShopperActionSheet';
import { Order } from './order-screen/Order';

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
};

export const orderSheets = {
  MessagingShopperActionSheet: () => MessagingShopperActionSheet,
};
