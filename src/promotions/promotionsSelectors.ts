import type { RootState } from '../state/rootReducer';

export const getPromotions = (state: RootState) => state.promotions.availablePromotions;
export const getShowTabIndicator = (state: RootState) => state.promotions.showTabIndicator;
