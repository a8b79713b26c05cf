import { OrderTipCustomOption } from './custom-tip/OrderTipCustomOption';
import { Orders } from './list/Orders';
import { MessagingShopperActionSheet } from './messaging/MessagingShopperActionSheet';
import { Order } from './order-screen/Order';

export const orderTabs = {
  Orders: () => Orders,
};

export const orderScreens = {
  Order: () => Order,
  OrderTipCustomOption: () => OrderTipCustomOption,
};

export const orderSheets = {
  MessagingShopperActionSheet: () => MessagingShopperActionSheet,
};
