import { TIME_IN_MILLISECONDS } from '../../../config/constants';
import { TEXT } from '../../../text/TEXT';
import type { TimeSlot } from '../../TimeSlot';
import { parseWindowDate } from '../../windows/windowDates';

const NEAR_DAYS = [TEXT.TODAY, TEXT.TOMORROW];

/** "Tomorrow, 3 pm to 4 pm", by the device's calendar. */
export function describeWindow({ date, description }: Pick<TimeSlot, 'date' | 'description'>) {
  const today = new Date().setHours(0, 0, 0, 0);
  // Rounded, since a day on which the clocks change is an hour longer or shorter.
  const days = Math.round((parseWindowDate(date).getTime() - today) / TIME_IN_MILLISECONDS.DAY);
  return `${NEAR_DAYS[days] ?? date}, ${description.toLowerCase()}`;
}
