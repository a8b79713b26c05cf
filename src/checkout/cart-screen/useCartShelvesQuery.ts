import { useQuery } from '@tanstack/react-query';
import type { CartProducts } from '../../cart/CartRecord';
import { useCart } from '../../cart/useCart';
import { readShelves } from '../../catalog/normalizeShelves';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { OTHER_SHELF_TYPES, PROMOTION_EFFECT_TYPES } from '../../config/constants';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { isProduct } from '../../products/productKinds';
import type { PromotionRecord } from '../../products/PromotionRecord';
import type { StoreParams } from '../../shopping/shopSelectors';
import { useCartShop } from '../../shopping/useShop';

const EFFECTS_IN_ORDER = [PROMOTION_EFFECT_TYPES.SUBTOTAL_DISCOUNT, PROMOTION_EFFECT_TYPES.CREDIT];

/** What lowers this order comes before what earns a credit. Other offers are not shown in the cart. */
export function sortCartPromotions(shelf: ShelfRecord): ShelfRecord {
  if (shelf.type !== OTHER_SHELF_TYPES.CART_PROMO_PROGRESS) return shelf;
  const promotions = (shelf.items ?? []) as PromotionRecord[];
  const items = EFFECTS_IN_ORDER.flatMap((effect) =>
    promotions.filter(({ thresholds }) => thresholds?.[0]?.effect_type === effect),
  );
  return { ...shelf, items };
}

async function fetchCartShelves(shop: StoreParams, products: CartProducts) {
  const ids = [...products.values()].filter(isProduct).map(({ id }) => id);
  const { body } = await fetchWithAuth<{ shelves?: ShelfRecord[] } | undefined>(
    ENDPOINT.SHELVES_CART,
    { params: { ...shop, cart_product_ids: ids.join() } },
  );
  return readShelves(body?.shelves).map(sortCartPromotions);
}

/** The shelves under the cart. Its lines are not in the key: a shelf must not change under the hand that adds from it. */
export function useCartShelvesQuery() {
  const shop = useCartShop();
  const { products, isLoaded } = useCart();
  return useQuery({
    queryKey: [QUERIES.CART_SHELF, shop.store_location_id],
    queryFn: () => fetchCartShelves(shop, products),
    enabled: isLoaded,
  });
}
