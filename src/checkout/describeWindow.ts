import { parseCalendarDay } from '../text/calendarDay';
import { TEXT } from '../text/TEXT';
import { wallClock } from '../text/wallClock';
import type { TimeSlot } from './TimeSlot';

/** "Tomorrow, 3 pm to 4 pm". Today is that of the zone, or else of the device. */
export function describeWindow(
  { date, description }: Pick<TimeSlot, 'date' | 'description'>,
  timeZone?: string,
) {
  const dayNumber = wallClock(parseCalendarDay(date))?.dayNumber ?? NaN;
  const daysAhead = dayNumber - wallClock(new Date(), timeZone)!.dayNumber;
  return `${[TEXT.TODAY, TEXT.TOMORROW][daysAhead] ?? date}, ${description.toLowerCase()}`;
}
