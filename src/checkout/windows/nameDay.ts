import { TEXT } from '../../text/TEXT';
import { isToday, parseWindowDate } from './windowDates';

/** "Mon" over "Jan 5", spoken "Monday January 5". */
export function nameDay(date: string) {
  const write = (parts: Intl.DateTimeFormatOptions) =>
    parseWindowDate(date).toLocaleDateString('en-US', parts);
  const weekday = (form: 'short' | 'long') =>
    isToday(date) ? TEXT.TODAY : write({ weekday: form });
  return {
    title: weekday('short'),
    subtitle: write({ month: 'short', day: 'numeric' }),
    accessibilityLabel: `${weekday('long')} ${write({ month: 'long', day: 'numeric' })}`,
  };
}
