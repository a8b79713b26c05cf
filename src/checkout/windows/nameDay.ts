import { parseCalendarDay } from '../../text/calendarDay';
import { TEXT } from '../../text/TEXT';

/** "Mon" over "Jan 5", spoken "Monday January 5". */
export function nameDay(date: string, isToday: boolean) {
  const day = parseCalendarDay(date);
  const write = (parts: Intl.DateTimeFormatOptions) => day.toLocaleDateString('en-US', parts);
  const weekday = (form: 'short' | 'long') => (isToday ? TEXT.TODAY : write({ weekday: form }));
  return {
    title: weekday('short'),
    subtitle: write({ month: 'short', day: 'numeric' }),
    accessibilityLabel: `${weekday('long')} ${write({ month: 'long', day: 'numeric' })}`,
  };
}
