import { DealsCategoryScreen } from './category/DealsCategoryScreen';
import { SavingsSummaryModal } from './savings/SavingsSummaryModal';
import { SavingsSummaryPage } from './savings/SavingsSummaryPage';
import { Deals } from './tab/Deals';

export const dealsTabScreens = {
  Deals: () => Deals,
};
export const dealsScreens = {
  DealsCategoryScreen: () => DealsCategoryScreen,
};
export const savingsScreens = {
  SavingsSummary: () => (isTablet ? SavingsSummaryModal : SavingsSummaryPage),
};
