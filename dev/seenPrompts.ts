import { createWorld } from './backend/createWorld';

/** What a device has stored, by key, once its customer has seen all offers of the demo world, its new stores and the store tooltip. */
export function seenPrompts(): Record<string, string> {
  const { promotions, stores } = createWorld();
  const newStores = Object.values(stores).filter(({ recently_launched }) => recently_launched);
  return {
    viewedMarketingPromotions: JSON.stringify({
      viewedModalPromotionIds: Object.values(promotions).map(({ promotion_id }) => promotion_id),
    }),
    STORE_DISCOVERY_STORAGE_KEY: JSON.stringify({ viewedStoreIds: newStores.map(({ id }) => id) }),
    storeTooltipViewed: 'true',
  };
}
