import { storedRecord } from '../platform/storedRecord';

const MARKETING_PROMOTIONS_STORAGE_KEY = 'viewedMarketingPromotions';
const nothing = {
  viewedModalPromotionIds: [] as number[],
  viewedSavingsTabsPromotionIds: [] as number[],
};
const record = storedRecord(MARKETING_PROMOTIONS_STORAGE_KEY, nothing);

async function add(list: keyof typeof nothing, id: number) {
  const stored = await record.read();
  await record.write({ ...stored, [list]: [...new Set([...stored[list], id])] });
}

/** The promotions that the customer has seen, in a modal at the start and through the deals tab. */
export const marketingPromotionsStorage = {
  getViewedModalPromotionIds: async () => (await record.read()).viewedModalPromotionIds,
  getViewedSavingsTabPromotionIds: async () => (await record.read()).viewedSavingsTabsPromotionIds,
  addViewedModalPromotionId: (id: number) => add('viewedModalPromotionIds', id),
  addViewedSavingsTabPromotionId: (id: number) => add('viewedSavingsTabsPromotionIds', id),
  clearData: () => record.write(nothing),
};
