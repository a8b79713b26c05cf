import { OrderPlaced } from './placed/OrderPlaced';

export const checkoutScreens = {
  OrderPlaced: () => OrderPlaced,
};
