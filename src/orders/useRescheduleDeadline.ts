import { useEffect, useState } from 'react';
import type { OrderRecord } from './OrderRecord';

type Deadline = Pick<OrderRecord, 'reschedulable_by_end_time'>;

/** Until when an order can be moved to another window. A deadline that has passed is none. */
export const getRescheduleDeadline = (
  { reschedulable_by_end_time: deadline }: Deadline,
  now = Date.now(),
) => (deadline && Date.parse(deadline) > now ? deadline : undefined);

/** It ends on a screen that stays open, too. */
export function useRescheduleDeadline(order: Deadline) {
  const end = Date.parse(order.reschedulable_by_end_time ?? '');
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setTimeout(() => setNow(Date.now()), Math.max(0, end - Date.now()));
    return () => clearTimeout(timer);
  }, [end]);
  return getRescheduleDeadline(order, now);
}
