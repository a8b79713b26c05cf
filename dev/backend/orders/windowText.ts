import { daysAfter } from '../localTime';
import type { Instant } from '../records/people';

/** 'Today, 3-5pm', 'Tomorrow, 11am-1pm' or 'Sat, Jan 3, 9-10am': a delivery window as it reads now, where it takes place. */
export function windowText(start: Instant, end: Instant, timeZone: string) {
  const read = (time: number, options: Intl.DateTimeFormatOptions) =>
    new Date(time).toLocaleString('en-US', { timeZone, ...options });
  const day = (time: number) => read(time, { weekday: 'short', month: 'short', day: 'numeric' });
  const hour = (time: number) => read(time, { hour: 'numeric' }).replace(/\s/, '').toLowerCase();

  const [from, to] = [Date.parse(start), Date.parse(end)];
  const names = {
    [day(daysAfter(Date.now(), 1, timeZone))]: 'Tomorrow',
    [day(Date.now())]: 'Today',
  };
  const isSameHalf = hour(from).slice(-2) === hour(to).slice(-2);
  const first = isSameHalf ? hour(from).slice(0, -2) : hour(from);
  return `${names[day(from)] ?? day(from)}, ${first}-${hour(to)}`;
}
