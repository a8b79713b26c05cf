import { AlcoholTermsScreen } from './alcohol-terms/AlcoholTermsScreen';
import { ShoppingCartScreen } from './cart-screen/ShoppingCartScreen';
import { OrderPlaced } from './placed/OrderPlaced';
import { CartDeliveryWindows } from './windows/CartDeliveryWindows';

/** Inside "Cart", on the way to checkout. The first one opens first. */
export const cartStackScreens = {
  ShoppingCart: () => ShoppingCartScreen,
  CartDeliveryWindows: () => CartDeliveryWindows,
  AlcoholTerms: () => AlcoholTermsScreen,
};

export const checkoutScreens = {
  OrderPlaced: () => OrderPlaced,
};
