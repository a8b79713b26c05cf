import { weakMapMemoize } from 'reselect';
import { TIME_IN_MILLISECONDS } from '../config/constants';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** What calendar and clock show at an instant, in that zone or else the device's. Nothing for what is no instant. */
export function wallClock(instant: Date | string | null | undefined, timeZone?: string) {
  const date = new Date(instant ?? NaN);
  if (Number.isNaN(date.getTime())) return undefined;
  const { year, month, day, hour, minute } = timeZone ? inZone(date, timeZone) : onDevice(date);
  const clockHour = hour % 12 || 12;
  return {
    year,
    /** "Jun" */
    month: MONTHS[month]!,
    day,
    /** Counts calendar days, whatever their length: tomorrow's is today's plus one. */
    dayNumber: Date.UTC(year, month, day) / TIME_IN_MILLISECONDS.DAY,
    /** 1 to 12 */
    hour: clockHour,
    /** "4:30" */
    time: `${clockHour}:${String(minute).padStart(2, '0')}`,
    period: hour < 12 ? 'am' : 'pm',
  };
}

const onDevice = (date: Date) => ({
  year: date.getFullYear(),
  month: date.getMonth(),
  day: date.getDate(),
  hour: date.getHours(),
  minute: date.getMinutes(),
});

function inZone(date: Date, timeZone: string) {
  const shown = clockOf(timeZone).format(date);
  const [month = 1, day = 1, year = 0, hour = 0, minute = 0] = shown.match(/\d+/g)!.map(Number);
  return { year, month: month - 1, day, hour: hour % 24, minute };
}

/** Kept, because making one takes as long as drawing a tile. */
const clockOf = weakMapMemoize(
  (timeZone: string) =>
    new Intl.DateTimeFormat('en-US', {
      timeZone: knownTimeZone(timeZone),
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      hourCycle: 'h23',
    }),
);

/** `Intl` throws at null, and at a name that this device has not heard of. The device's own zone stands in. */
function knownTimeZone(timeZone?: string) {
  try {
    return new Intl.DateTimeFormat('en-US', { timeZone }).resolvedOptions().timeZone;
  } catch {
    return undefined;
  }
}
