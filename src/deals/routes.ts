import { DealsCategoryScreen } from './category/DealsCategoryScreen';
import { Deals } from './tab/Deals';

export const dealsTabScreens = {
  Deals: () => Deals,
};
export const dealsScreens = {
  DealsCategoryScreen: () => DealsCategoryScreen,
};
