import { formatLongDate, getFormatedDate } from '../../text/calendarDay';
import { readEndDate } from '../readEndDate';

/** The day on which a plan or a pass ends: "04/07/2027", or in the long form "April 7, 2027". */
export function formatEndDate(text?: string | null, isLong = false) {
  const date = readEndDate(text);
  if (!date) return undefined;
  return isLong ? formatLongDate(date) : getFormatedDate(date);
}
