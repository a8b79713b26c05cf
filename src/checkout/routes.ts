import { AlcoholTermsScreen } from './alcohol-terms/AlcoholTermsScreen';
import { CheckoutSubstitutionPreferenceModal } from './backup-preference/CheckoutSubstitutionPreferenceModal';
import { ShoppingCartScreen } from './cart-screen/ShoppingCartScreen';
import { CheckoutScreen } from './checkout-screen/CheckoutScreen';
import { CheckoutDeliveryInstructionForm } from './instructions/CheckoutDeliveryInstructionForm';
import { CheckoutDeliveryInstructionsModal } from './instructions/CheckoutDeliveryInstructionsModal';
import { OrderPlaced } from './placed/OrderPlaced';
import { CartDeliveryWindows } from './windows/CartDeliveryWindows';

/** Inside "Cart": the way to checkout, and checkout with its own screens. The first one opens first. */
export const cartStackScreens = {
  ShoppingCart: () => ShoppingCartScreen,
  CartDeliveryWindows: () => CartDeliveryWindows,
  AlcoholTerms: () => AlcoholTermsScreen,
  Checkout: () => CheckoutScreen,
  CheckoutSubstitutionPreference: () => CheckoutSubstitutionPreferenceModal,
  CheckoutDeliveryInstructions: () => CheckoutDeliveryInstructionsModal,
  CheckoutDeliveryInstructionForm: () => CheckoutDeliveryInstructionForm,
};

export const checkoutScreens = {
  OrderPlaced: () => OrderPlaced,
};
