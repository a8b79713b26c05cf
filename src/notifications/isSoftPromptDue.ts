import { TIME_IN_MILLISECONDS } from '../config/constants';
import { parseCalendarDay } from '../text/calendarDay';

/** Nobody is asked twice within 60 days. The date is local, "MM/dd/yyyy". */
export function isSoftPromptDue(lastAttempt?: string) {
  if (!lastAttempt) return true;
  const since = Date.now() - parseCalendarDay(lastAttempt).getTime();
  return Math.floor(since / TIME_IN_MILLISECONDS.DAY) >= 60;
}
