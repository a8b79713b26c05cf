import type { Reducer } from 'redux';
import { APP_LIFECYCLE, CART, GROCERY_STORE, NEW_ORDER } from '../state/actionTypes';
import type { AppAction } from '../state/AppAction';
import type { OrderNote, Stage } from './newOrderActions';
import type { CheckoutOrder } from './order/CheckoutOrder';
import type { NewOrderRequest } from './order/NewOrderRequest';
import { areSameOrderLines, getOrderLinesFromCartProducts } from './order/orderLines';

interface NewOrderState {
  /** The last price. A failed pricing and a placed order leave it here. */
  order: Partial<CheckoutOrder>;
  /** The request that this price answers. */
  pricedRequest?: NewOrderRequest;
  /** When it came. */
  pricedAt: number;
  /** A request does not move these by itself, since it may be dropped: its workflow does. */
  pricing: Stage;
  placing: Stage;
  alcoholAccepted: boolean;
  /** The `step_type` of the step in view. */
  checkoutStep: string | null;
  order_promo_attempted: boolean;
  previousNotes?: OrderNote[];
  /** Of the order placed last, and only for customers of the lead-generation experiment. */
  should_get_free_shop?: boolean;
  shop_expire_date?: string | null;
}
const initial: NewOrderState = {
  order: {},
  pricedAt: 0,
  pricing: 'idle',
  placing: 'idle',
  alcoholAccepted: false,
  checkoutStep: null,
  order_promo_attempted: false,
};

/** What the customer has switched outlasts a new price, unless the choice has just come or gone. */
const carryOver = <Choice>(held: Choice, priced: Choice) =>
  typeof held === typeof priced ? held : priced;

export const newOrderReducer: Reducer<NewOrderState, AppAction> = (state = initial, action) => {
  switch (action.type) {
    case APP_LIFECYCLE.APP_START:
      return { ...state, pricing: 'idle', placing: 'idle' };
    case GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS:
      // The workflows go on, and say themselves when they have ended.
      return { ...initial, pricing: state.pricing, placing: state.placing };
    case NEW_ORDER.NEW_ORDER_SET_STAGE:
      return { ...state, [action.payload.work]: action.payload.stage };
    case NEW_ORDER.NEW_ORDER_SUCCESS: {
      const { order, request } = action.payload;
      return {
        ...state,
        pricing: 'succeeded',
        pricedRequest: request,
        pricedAt: Date.now(),
        order: {
          ...order,
          door_dropoff: carryOver(state.order.door_dropoff, order.door_dropoff),
          early_delivery: carryOver(state.order.early_delivery, order.early_delivery),
        },
      };
    }
    case NEW_ORDER.NEW_ORDER_FAILURE:
      return { ...state, pricing: 'failed' };
    case NEW_ORDER.COMPLETE_ORDER_SUCCESS:
      return {
        ...state,
        // Nobody waits for an order that turns up late.
        placing: state.placing === 'running' ? 'succeeded' : state.placing,
        alcoholAccepted: false,
        checkoutStep: null,
        should_get_free_shop: action.payload.should_get_free_shop,
        shop_expire_date: action.payload.shop_expire_date,
      };
    case NEW_ORDER.COMPLETE_ORDER_FAILURE:
      return { ...state, placing: 'failed' };
    case NEW_ORDER.NEW_ORDER_SET_CHECKOUT_STEP:
      return { ...state, checkoutStep: action.payload.step };
    case NEW_ORDER.NEW_ORDER_ALCOHOL_RESPONSE:
      return { ...state, alcoholAccepted: action.payload.alcoholAccepted };
    case CART.CART_SUCCESS: {
      if (!state.alcoholAccepted) return state;
      // The terms were accepted for the priced lines. A late read of those very lines changes nothing.
      const read = getOrderLinesFromCartProducts(action.payload.products);
      const isSame = areSameOrderLines(read, state.pricedRequest?.order_lines ?? []);
      return isSame ? state : { ...state, alcoholAccepted: false };
    }
    case NEW_ORDER.NEW_ORDER_NOTES_SUCCESS:
      return { ...state, previousNotes: action.payload.notes };
    case NEW_ORDER.CHECKOUT_DROPOFF_TOGGLE:
      return { ...state, order: { ...state.order, door_dropoff: action.payload.dropOff } };
    case NEW_ORDER.CHECKOUT_SET_EARLY_DELIVERY:
      return { ...state, order: { ...state.order, early_delivery: action.payload.earlyDelivery } };
    case NEW_ORDER.CHECKOUT_PROMO_CODE:
      return { ...state, order_promo_attempted: true };
    default:
      return state;
  }
};
