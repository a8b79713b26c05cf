import { AccountPage } from './AccountPage';
import { ButtonsPage } from './ButtonsPage';
import { CheckoutPage } from './CheckoutPage';
import { EmptyPage } from './EmptyPage';
import { OrdersPage } from './OrdersPage';

export const framePages = {
  buttons: () => ButtonsPage,
  account: () => AccountPage,
  orders: () => OrdersPage,
  checkout: () => CheckoutPage,
  empty: () => EmptyPage,
};
