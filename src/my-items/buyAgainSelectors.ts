import { createSelector } from 'reselect';
import type { RootState } from '../state/rootReducer';
import { nextPage, withChange } from './buyAgainReducer';

export const getBuyAgainState = (state: RootState) => state.buyAgain;
export const getIsLoading = (state: RootState) => state.buyAgain.isLoading;
/** Not while the pages that are there are read anew. */
export const getIsLoadingMore = ({ buyAgain }: RootState) =>
  buyAgain.isLoading && buyAgain.loadedPages < buyAgain.wantedPages;
export const getLoadedPageCount = (state: RootState) => state.buyAgain.loadedPages;
export const canLoadMorePages = ({ buyAgain: { loadedPages, totalPages } }: RootState) =>
  loadedPages === 0 || loadedPages < totalPages;

export const getNextPage = (state: RootState) => nextPage(state.buyAgain);

/** With the changes made that the server has not answered yet. */
const getLists = createSelector([getBuyAgainState], ({ pending, ...lists }) =>
  pending.reduce(withChange, lists),
);
export const getVisibleBuyAgainProducts = (state: RootState) => getLists(state).products;
export const getHiddenBuyAgainProducts = (state: RootState) => getLists(state).hiddenProducts;
/** Removed ones alone do not tell: they may be known before the others. */
export const getHasPurchases = (state: RootState) =>
  getLoadedPageCount(state) > 0 &&
  (getVisibleBuyAgainProducts(state).length > 0 || getHiddenBuyAgainProducts(state).length > 0);

/** Until then the hidden products are only those removed on this device. */
export const getAreHiddenProductsLoaded = (state: RootState) =>
  state.buyAgain.loadedHiddenProductPages > 0;
export const getHasFirstPageFailed = ({ buyAgain }: RootState) =>
  buyAgain.hasFailed && buyAgain.loadedPages === 0;
export const getHaveHiddenProductsFailed = (state: RootState) => state.buyAgain.hasHiddenFailed;
