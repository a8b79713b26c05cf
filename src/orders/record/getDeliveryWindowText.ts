import { TEXT } from '../../text/TEXT';
import { wallClock } from '../../text/wallClock';
import type { OrderRecord } from '../OrderRecord';

type Window = Pick<OrderRecord, 'time_start' | 'time_end' | 'early_delivery'>;

/**
 * The window as a clock at the address shows it: "3-5 pm", "11 am-1 pm", or "5 pm" for an early delivery, and with
 * its day: "3-5 pm Today, Jun 5". Without a zone the device's stands in, and there is no text with a day.
 */
export function getDeliveryWindowText(
  order: Window,
  timeZone: string | undefined,
  now = new Date(),
): { window?: string; rescheduledToText?: string } {
  const start = wallClock(order.time_start, timeZone);
  const end = wallClock(order.time_end, timeZone);
  if (!start || !end) return {};
  // A line would otherwise end between "11" and "am-1 pm".
  const first = start.period === end.period ? start.hour : `${start.hour}\u00a0${start.period}`;
  const window = `${order.early_delivery ? '' : `${first}-`}${end.hour} ${end.period}`;
  if (!timeZone) return { window };
  const daysAhead = start.dayNumber - wallClock(now, timeZone)!.dayNumber;
  const date = [[TEXT.TODAY, TEXT.TOMORROW][daysAhead], `${start.month} ${start.day}`];
  return { window, rescheduledToText: `${window} ${date.filter(Boolean).join(', ')}` };
}
