import type { RootState } from '../state/rootReducer';

export const getBuyAgainState = (state: RootState) => state.buyAgain;
export const getIsLoading = (state: RootState) => state.buyAgain.isLoading;
export const getLoadedPageCount = (state: RootState) => state.buyAgain.loadedPages;
export const canLoadMorePages = ({ buyAgain: { loadedPages, totalPages } }: RootState) =>
  loadedPages === 0 || loadedPages < totalPages;
export const getVisibleBuyAgainProducts = (state: RootState) => state.buyAgain.products;
export const getHiddenBuyAgainProducts = (state: RootState) => state.buyAgain.hiddenProducts;

/** Until then the hidden products are only those removed on this device. */
export const getAreHiddenProductsLoaded = (state: RootState) =>
  state.buyAgain.loadedHiddenProductPages > 0;
export const getHasFirstPageFailed = ({ buyAgain }: RootState) =>
  buyAgain.hasFailed && buyAgain.loadedPages === 0;
export const getHaveHiddenProductsFailed = (state: RootState) => state.buyAgain.hasHiddenFailed;
export const getHasPurchases = ({ buyAgain }: RootState) =>
  buyAgain.products.length > 0 || buyAgain.hiddenProducts.length > 0;
