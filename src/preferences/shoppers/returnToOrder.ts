import { NavigationService } from '../../navigation/NavigationService';
import type { OrderRecord } from '../../orders/OrderRecord';

/** Where every page that follows a rating ends. */
export const returnToOrder = ({ id }: OrderRecord) =>
  NavigationService.navigate('Order', { orderId: id, fromRating: true });
