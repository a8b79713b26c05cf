import { crashReporter } from '../../platform/stand-ins/crashReporter';
import type { TimeSlot } from '../TimeSlot';

const LAST_EARLY_HOUR = 8;

/** Nothing can come before such a window. One whose start cannot be read counts as early, too. */
export function isEarlyTimeSlot(slot: TimeSlot) {
  if (slot.start && !/am/i.test(slot.start)) return false;
  const hour = slot.start?.match(/\d+/)?.[0];
  if (hour) return Number(hour) <= LAST_EARLY_HOUR;
  crashReporter.notify(new Error('Error parsing selected time slot'), { errorInfo: { ...slot } });
  return true;
}
