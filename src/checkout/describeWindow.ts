import { countDaysTo } from '../text/calendarDay';
import { TEXT } from '../text/TEXT';
import type { TimeSlot } from './TimeSlot';

/** "Tomorrow, 3 pm to 4 pm", by the calendar of the zone. */
export function describeWindow(
  { date, description }: Pick<TimeSlot, 'date' | 'description'>,
  timeZone: string | undefined,
) {
  const day = [TEXT.TODAY, TEXT.TOMORROW][countDaysTo(date, timeZone)] ?? date;
  return `${day}, ${description.toLowerCase()}`;
}
