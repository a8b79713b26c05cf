import { AccountPage } from './AccountPage';
import { ButtonsPage } from './ButtonsPage';
import { CheckoutPage } from './CheckoutPage';
import { EmptyPage } from './EmptyPage';
import { OrdersPage } from './OrdersPage';
import { ReceiptPage } from './ReceiptPage';

export const framePages = {
  buttons: () => ButtonsPage,
  account: () => AccountPage,
  orders: () => OrdersPage,
  receipt: () => ReceiptPage,
  checkout: () => CheckoutPage,
  empty: () => EmptyPage,
};
