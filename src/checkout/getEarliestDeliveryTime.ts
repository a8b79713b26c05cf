import { isToday } from './windowDates';

const FIRST_HOUR = 8;

/** When an early delivery could come on a date: "8 am", or today the next full hour at the address. */
export function getEarliestDeliveryTime(date: string, timeZone?: string, now = new Date()) {
  const clock = new Intl.DateTimeFormat('en-US', { hour: 'numeric', hourCycle: 'h23', timeZone });
  const hour = parseInt(clock.format(now), 10) % 24;
  const earliest = isToday(date, now) && hour >= FIRST_HOUR ? (hour + 1) % 24 : FIRST_HOUR;
  return `${earliest % 12 || 12} ${earliest < 12 ? 'am' : 'pm'}`;
}
