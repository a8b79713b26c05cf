import { ORDER_STATUS } from '../../config/constants';
import type { ServerOrder } from '../ServerOrder';

const CALLED_OFF: unknown[] = [
  ORDER_STATUS.CANCELLED,
  ORDER_STATUS.ABANDONED,
  ORDER_STATUS.RETURNED,
];

/** To the customer, a returned or abandoned order is a cancelled one. */
export const isOrderCancelled = (status: string | undefined) => CALLED_OFF.includes(status);

/** What has come is delivered, whatever a newer server calls that. */
export const readStatus = ({
  status,
  delivered_at,
}: Pick<ServerOrder, 'status' | 'delivered_at'>) =>
  delivered_at && !isOrderCancelled(status) ? ORDER_STATUS.DELIVERED : (status ?? '');

/** Nothing more will happen to it. A status that the app does not know is still under way. */
export const isOrderFinished = (status: string | undefined) =>
  status === ORDER_STATUS.DELIVERED || isOrderCancelled(status);
