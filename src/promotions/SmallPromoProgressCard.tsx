import type { PromotionRecord } from './PromotionRecord';

/** The place of a promotion's progress, under the field while its products are searched. It draws nothing yet. */
export const SmallPromoProgressCard = (_props: { promotion: PromotionRecord }) => null;
