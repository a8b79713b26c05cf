import { MyItemsScreen } from './tab/MyItemsScreen';

export const myItemsTabs = {
  MyItemsScreen: () => MyItemsScreen,
};
