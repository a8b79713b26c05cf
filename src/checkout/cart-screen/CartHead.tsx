import { useSelector } from 'react-redux';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { useCart } from '../../cart/useCart';
import { cls } from '../../components/theme/classes';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { getRequiresMinimumDeliveryFee } from '../../user/userSelectors';
import { FreeDeliveryPromotionCard } from './FreeDeliveryPromotionCard';
import { getFeeStatus } from './getFeeStatus';
import { OrderStatus } from './OrderStatus';

/** What stands above the cart's lines: the store and its fee. */
export function CartHead({ freeDelivery }: { freeDelivery?: PromotionRecord }) {
  const { totalValue } = useCart();
  const { store, isPickup } = useGroceryStore();
  const status = getFeeStatus({
    subtotal: totalValue,
    store,
    isPickUp: isPickup,
    isMember: useSelector(getRequiresMinimumDeliveryFee),
    showsPromotion: Boolean(freeDelivery),
  });
  return (
    <Analytics source={PRODUCT_SOURCES.CART}>
      <OrderStatus
        {...status}
        storeImageUrl={store.circularImageUrl}
        storeName={store.name}
        style={cls('mh3 mt2')}
      />
      {freeDelivery && <FreeDeliveryPromotionCard promotion={freeDelivery} />}
    </Analytics>
  );
}
