import { knownTimeZone } from '../../text/wallClock';

const FIRST_HOUR = 8;

/** When an early delivery could come on a "MM/dd/yyyy": "8 am", or today the next full hour. Day and hour are those at the address. */
export function getEarliestDeliveryTime(date: string, timeZone?: string, now = new Date()) {
  const read = (parts: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat('en-US', { ...parts, timeZone: knownTimeZone(timeZone) }).format(now);
  const today = read({ month: '2-digit', day: '2-digit', year: 'numeric' });
  const hour = parseInt(read({ hour: 'numeric', hourCycle: 'h23' }), 10) % 24;
  const earliest = date === today && hour >= FIRST_HOUR ? (hour + 1) % 24 : FIRST_HOUR;
  return `${earliest % 12 || 12} ${earliest < 12 ? 'am' : 'pm'}`;
}
