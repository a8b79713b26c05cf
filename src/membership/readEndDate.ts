import { parseCalendarDay } from '../text/calendarDay';

/** Plans end at a moment; passes at the start of a local day, "MM/dd/yyyy". */
export function readEndDate(text?: string | null) {
  if (!text) return undefined;
  const date = text.includes('/') ? parseCalendarDay(text) : new Date(text);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
