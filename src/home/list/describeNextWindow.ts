import type { TimeSlot } from '../../checkout/TimeSlot';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { TEXT } from '../../text/TEXT';
import { wallClock } from '../../text/wallClock';

/** "Today, 3 pm to 4 pm". A window's date is that of the address, and so is today's. */
export function describeNextWindow(
  { date, description }: Pick<TimeSlot, 'date' | 'description'>,
  timeZone?: string,
) {
  const [month = NaN, day = NaN, year = NaN] = date.split('/').map(Number);
  const dayNumber = Date.UTC(year, month - 1, day) / TIME_IN_MILLISECONDS.DAY;
  const daysAhead = dayNumber - wallClock(new Date(), timeZone)!.dayNumber;
  return `${[TEXT.TODAY, TEXT.TOMORROW][daysAhead] ?? date}, ${description.toLowerCase()}`;
}
