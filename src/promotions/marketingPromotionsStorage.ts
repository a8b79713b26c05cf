import { storedRecord } from '../platform/storedRecord';

const record = storedRecord('viewedMarketingPromotions', {
  viewedModalPromotionIds: [] as number[],
  viewedSavingsTabsPromotionIds: [] as number[],
});

/** The promotions that the customer has seen. */
export const marketingPromotionsStorage = {
  getViewedModalPromotionIds: async () => (await record.read()).viewedModalPromotionIds,
  addViewedModalPromotionId: async (id: number) => {
    const stored = await record.read();
    const viewedModalPromotionIds = [...new Set([...stored.viewedModalPromotionIds, id])];
    await record.write({ ...stored, viewedModalPromotionIds });
  },
};
