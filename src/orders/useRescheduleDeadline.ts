import { useSelector } from 'react-redux';
import { useByClock } from '../components/hooks/useByClock';
import { ORDER_STATUS } from '../config/constants';
import { getReschedulable } from '../user/featureTogglesSelectors';
import type { OrderRecord } from './OrderRecord';

/** Until when the service lets an order be moved to another window. A deadline that has passed is none. */
export const getRescheduleDeadline = ({
  reschedulable_by_end_time: deadline,
}: Pick<OrderRecord, 'reschedulable_by_end_time'>) =>
  deadline && Date.parse(deadline) > Date.now() ? deadline : undefined;

/** Until when the customer can choose another window in the app. It ends on a screen that stays open, too. */
export function useRescheduleDeadline(order: OrderRecord) {
  const deadline = useByClock(() => getRescheduleDeadline(order));
  return useSelector(getReschedulable) && canBeMovedAgain(order) ? deadline : undefined;
}

const canBeMovedAgain = ({ rescheduled, shop_only, status }: OrderRecord) =>
  rescheduled && !shop_only && (status === ORDER_STATUS.OPEN || status === ORDER_STATUS.CLAIMED);
