import { countDaysTo } from '../../text/calendarDay';
import { wallClock } from '../../text/wallClock';

const FIRST_HOUR = 8;

/** When an early delivery could come on a "MM/dd/yyyy": "8 am", or today the next full hour. Day and hour are those at the address. */
export function getEarliestDeliveryTime(date: string, timeZone?: string, now = new Date()) {
  const { hour, period } = wallClock(now, timeZone)!;
  const next = (hour % 12) + (period === 'pm' ? 13 : 1);
  const isLate = countDaysTo(date, timeZone, now) === 0 && next > FIRST_HOUR;
  const earliest = isLate ? next % 24 : FIRST_HOUR;
  return `${earliest % 12 || 12} ${earliest < 12 ? 'am' : 'pm'}`;
}
