import { TIME_IN_MILLISECONDS } from '../config/constants';

/** Nobody is asked twice within 60 days. The date is local, "MM/dd/yyyy". */
export function isSoftPromptDue(lastAttempt?: string) {
  if (!lastAttempt) return true;
  const [month = 0, day, year = 0] = lastAttempt.split('/').map(Number);
  const since = Date.now() - new Date(year, month - 1, day).getTime();
  return Math.floor(since / TIME_IN_MILLISECONDS.DAY) >= 60;
}
