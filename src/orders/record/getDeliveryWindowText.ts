import { TEXT } from '../../text/TEXT';
import { wallClock } from '../../text/wallClock';
import type { OrderRecord } from '../OrderRecord';

type Window = Pick<OrderRecord, 'time_start' | 'time_end' | 'early_delivery'>;

/**
 * The window as a clock at the address shows it: "3-5 pm", or "5 pm" for an early delivery, and with its day:
 * "3-5 pm Today, Jun 5". Without a zone the device's stands in, and there is no text with a day.
 */
export function getDeliveryWindowText(
  order: Window,
  timeZone: string | undefined,
  now = new Date(),
): { window?: string; rescheduledToText?: string } {
  const start = wallClock(order.time_start, timeZone);
  const end = wallClock(order.time_end, timeZone);
  if (!start || !end) return {};
  const window = `${order.early_delivery ? '' : `${start.hour}-`}${end.hour} ${end.period}`;
  if (!timeZone) return { window };
  const { todayOrTomorrow, formattedStart } = getDayText(order, timeZone, now);
  const day = todayOrTomorrow ? `${todayOrTomorrow}, ${formattedStart}` : formattedStart;
  return { window, rescheduledToText: `${window} ${day}` };
}

/** The day on which the window starts, by the calendar at the address. */
export function getDayText(
  order: Pick<Window, 'time_start'>,
  timeZone: string | undefined,
  now = new Date(),
): { todayOrTomorrow?: string; formattedStart: string } {
  const start = wallClock(order.time_start, timeZone);
  if (!start) return { formattedStart: '' };
  const daysAhead = start.dayNumber - wallClock(now, timeZone)!.dayNumber;
  return {
    todayOrTomorrow: [TEXT.TODAY, TEXT.TOMORROW][daysAhead],
    formattedStart: `${start.month} ${start.day}`,
  };
}
