import type { SSOAction } from '../auth/ssoActions';
import type { CartAction } from '../cart/cartActions';
import type { NewOrderAction } from '../checkout/newOrderActions';
import type { ToastAction } from '../components/toast/toastActions';
import type { CouponsAction } from '../coupons/couponsActions';
import type { DeepLinkingAction } from '../links/deepLinkingActions';
import type { MembershipAction } from '../membership/membershipActions';
import type { PpoPassesAction } from '../membership/ppoPassesActions';
import type { BuyAgainAction } from '../my-items/buyAgainActions';
import type { FavoritesAction } from '../my-items/favoritesActions';
import type { PushNotificationsAction } from '../notifications/pushNotificationsActions';
import type { OrdersAction } from '../orders/ordersActions';
import type { PaymentMethodsAction } from '../payments/paymentMethodsActions';
import type { PromotionsAction } from '../promotions/promotionsActions';
import type { ContextAction } from '../shopping/contextActions';
import type { GroceryStoreAction } from '../stores/groceryStoreActions';
import type { SubstitutionsAction } from '../substitutions/substitutionsActions';
import type { UserAction } from '../user/userActions';
import type { APP_LIFECYCLE } from './actionTypes';
import type { SagaAction } from './sagaActions';

/** Every action there is: one line a domain. */
export type AppAction =
  | {
      type:
        | typeof APP_LIFECYCLE.APP_START
        | typeof APP_LIFECYCLE.APP_RESUME
        | typeof APP_LIFECYCLE.APP_PAUSE
        | typeof APP_LIFECYCLE.WIPE_STATE;
    }
  | BuyAgainAction
  | CartAction
  | ContextAction
  | CouponsAction
  | DeepLinkingAction
  | FavoritesAction
  | GroceryStoreAction
  | MembershipAction
  | NewOrderAction
  | OrdersAction
  | PaymentMethodsAction
  | PpoPassesAction
  | PromotionsAction
  | PushNotificationsAction
  | SagaAction
  | SSOAction
  | SubstitutionsAction
  | ToastAction
  | UserAction;

export type ActionType = AppAction['type'];
export type ActionOf<T extends ActionType> = Extract<AppAction, { type: T }>;
