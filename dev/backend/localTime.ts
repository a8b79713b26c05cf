import { DAY, HOUR } from './instant';

const formats: Record<string, Intl.DateTimeFormat> = {};

/** What calendar and clock say at that time in a zone: '03/05/2026' and 17. */
export function localTime(time: number, timeZone: string) {
  const format = (formats[timeZone] ??= new Intl.DateTimeFormat('en-US', {
    timeZone,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: 'numeric',
    hourCycle: 'h23',
  }));
  const [date, hour] = format.format(time).split(', ');
  return { date: date!, hour: Number(hour) };
}

/** So many days on, at the same time by a zone's clock: when clocks change, a day has 23 or 25 hours. */
export function daysAfter(time: number, days: number, timeZone: string) {
  const roughly = time + days * DAY;
  const drift = localTime(roughly, timeZone).hour - localTime(time, timeZone).hour;
  // Over midnight, one hour on reads as 23 back.
  return roughly - (((drift + 36) % 24) - 12) * HOUR;
}
