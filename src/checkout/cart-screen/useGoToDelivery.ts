import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { CHECKOUT_EVENTS } from '../../analytics/vocabulary';
import { getCart } from '../../cart/cartCache';
import { useCart } from '../../cart/useCart';
import { showOkAlert } from '../../components/overlays/alerts';
import { ORDER_DELIVERY_TYPES } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import { FetchService } from '../../net/FetchService';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { TEXT } from '../../text/TEXT';
import { getAllowAlcoholPickup } from '../../user/featureTogglesSelectors';
import {
  getDefaultShoppingAddressId,
  getIsLeadGenPromoExperiment,
  getLeadGenPromoDiscount,
} from '../../user/userSelectors';
import { createOrder } from '../newOrderActions';
import { newOrderDefaults } from '../order/NewOrderRequest';
import { getOrderLinesFromCartProducts } from '../order/orderLines';

const GATE = { gatedSuccessButtonText: 'Checkout' };

/** "Check out": has the cart priced, and only with a price leads on, to the alcohol terms or the windows. */
export function useGoToDelivery() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { products, totalValue, containsAlcohol } = useCart();
  const { isPickup } = useGroceryStore();
  const allowAlcoholPickup = useSelector(getAllowAlcoholPickup);
  const customer_address_id = useSelector(getDefaultShoppingAddressId);
  const isLeadGenPromo = useSelector(getIsLeadGenPromoExperiment);
  const leadPromoCredit = useSelector(getLeadGenPromoDiscount);

  function leadOn() {
    // The customer may have gone elsewhere, or emptied the cart, while the price was on its way.
    if (!navigation.isFocused() || !getCart().products.size) return;
    if (containsAlcohol) NavigationService.gatedNavigate('AlcoholTerms', GATE);
    else
      NavigationService.gatedNavigate('CartDeliveryWindows', {
        alcoholTermsAccepted: false,
        ...GATE,
      });
  }

  return () => {
    if (isPickup && containsAlcohol && !allowAlcoholPickup) {
      void showOkAlert({
        title: TEXT.SHOPPING_CART_REMOVE_ALCOHOL_TITLE,
        body: TEXT.SHOPPING_CART_REMOVE_ALCOHOL_MESSAGE,
      });
      return;
    }
    AnalyticsService.track(CHECKOUT_EVENTS.STARTED, {
      cart_value: totalValue,
      order_lines_count: products.size,
      ...(isLeadGenPromo && { lead_promo_applied: true, lead_promo_credit: leadPromoCredit }),
    });
    if (containsAlcohol)
      AnalyticsService.track(CHECKOUT_EVENTS.STEP_VIEWED, CHECKOUT_EVENTS.ALCOHOL_TERMS_STEP);

    const order = newOrderDefaults({
      customer_address_id,
      order_lines: getOrderLinesFromCartProducts(products),
      order_delivery_type: isPickup ? ORDER_DELIVERY_TYPES.PICKUP : ORDER_DELIVERY_TYPES.STANDARD,
      ...FetchService.getStoreParams(),
    });
    dispatch(createOrder(order, leadOn));
  };
}
