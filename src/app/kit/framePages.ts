import { AccountPage } from './AccountPage';
import { ButtonsPage } from './ButtonsPage';
import { OrdersPage } from './OrdersPage';

export const framePages = {
  buttons: () => ButtonsPage,
  account: () => AccountPage,
  orders: () => OrdersPage,
};
