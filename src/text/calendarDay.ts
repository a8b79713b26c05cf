import { wallClock } from './wallClock';

/** The midnight, on this device, that begins "MM/dd/yyyy". Not every engine can parse that by itself. */
export function parseCalendarDay(text: string) {
  const [month = NaN, day = NaN, year = NaN] = text.split('/').map(Number);
  return new Date(year, month - 1, day);
}

/** How many days ahead "MM/dd/yyyy" lies, of the moment's day in the zone, or else on the device. */
export const countDaysTo = (day: string, timeZone?: string, moment = new Date()) =>
  numberOfDay(parseCalendarDay(day)) - numberOfDay(moment, timeZone);
const numberOfDay = (moment: Date, timeZone?: string) =>
  wallClock(moment, timeZone)?.dayNumber ?? NaN;

/** "MM/dd/yyyy", of the local day. */
export function getFormatedDate(date: Date) {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map((part) =>
    String(part).padStart(2, '0'),
  );
  return `${month}/${day}/${date.getFullYear()}`;
}

/** "March 4, 2024", of the local day; with two digits, "March 04, 2024". */
export const formatLongDate = (date: Date, day: 'numeric' | '2-digit' = 'numeric') =>
  date.toLocaleDateString('en-US', { month: 'long', day, year: 'numeric' });
