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
    if (!end) return undefined;
    // Timers may be a moment early.
    const timer = setTimeout(() => setNow(Date.now()), end + 10 - Date.now());
    return () => clearTimeout(timer);
  }, [end]);
  return getRescheduleDeadline(order, now);
}
