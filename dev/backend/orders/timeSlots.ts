import { HOUR, instantAt } from '../instant';
import { localTime } from '../localTime';
import type { TimeSlot } from '../records/orders';
import type { KeptStore } from '../world';

const DAYS_OFFERED = 6;
const OPENS_AT = 7;
const ALCOHOL_FROM = 10;
const CLOSES_AT = 21;
const NOTICE = 2 * HOUR;
/** Always booked out, so that the app has such windows to show. Today is day 0. */
const FULL_DAY = 3;
const FULL_HOUR = 12;

const hourText = (hour: number) => `${hour % 12 || 12}${hour < 12 ? 'am' : 'pm'}`;

/** A store's windows that have not begun yet, by the clock of a zone. */
export function timeSlots(store: KeptStore | undefined, timeZone: string, hasAlcohol: boolean) {
  const slots: TimeSlot[] = [];
  if (store?.has_no_windows) return slots;
  const now = Date.now();
  const dates = new Set([localTime(now, timeZone).date]);
  for (let id = Math.floor(now / HOUR) + 1; ; id++) {
    const start = id * HOUR;
    const { date, hour } = localTime(start, timeZone);
    const day = dates.add(date).size - 1;
    if (day === DAYS_OFFERED) return slots;
    if (hour < (hasAlcohol ? ALCOHOL_FROM : OPENS_AT) || hour >= CLOSES_AT) continue;
    slots.push({
      time_slot_id: id,
      date,
      available: start - now >= NOTICE && hour !== FULL_HOUR && day !== FULL_DAY,
      start_time: instantAt(start),
      end_time: instantAt(start + HOUR),
      start: hourText(hour),
      end: hourText(hour + 1),
    });
  }
}
