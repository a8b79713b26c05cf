import { NavigationService } from '../../navigation/NavigationService';
import type { PlacedOrder } from '../order/CheckoutOrder';

/** After an order: tells of the pass that it has earned, or offers some to buy. */
export function offerPasses({
  should_get_free_shop,
  shop_expire_date: passExpiration,
}: Pick<PlacedOrder, 'should_get_free_shop' | 'shop_expire_date'>) {
  if (should_get_free_shop)
    NavigationService.push('PpoPacksPostCheckoutFreePassModal', { passExpiration });
  else NavigationService.push('PpoPacksPostCheckoutPurchaseModal');
}
