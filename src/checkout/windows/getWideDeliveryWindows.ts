import type { TimeSlot } from '../TimeSlot';
import { mapDay } from './mapDay';

/** Joins each day's windows two by two, from its first available one on. A day without one is left out. */
export const getWideDeliveryWindows = (slots: TimeSlot[] = []) =>
  mapDay(slots).flatMap(({ timeSlots }, dayIndex) => {
    const firstAvailable = timeSlots.findIndex(({ available }) => available);
    const offered = firstAvailable < 0 ? [] : timeSlots.slice(firstAvailable);
    return offered.flatMap((slot, i) =>
      i % 2 ? [] : join(slot, offered[i + 1], dayIndex === 0 && i === 0),
    );
  });

function join(first: TimeSlot, second: TimeSlot | undefined, isDayFirstWindow: boolean): TimeSlot {
  if (!second) return { ...first, isDayFirstWindow: false };
  const { time_slot_id, available } = !first.available && second.available ? second : first;
  return {
    ...first,
    time_slot_id,
    available,
    end_time: second.end_time,
    end: second.end,
    description: isDayFirstWindow ? `By ${second.end}` : `${first.start} to ${second.end}`,
    extendedWindow: true,
    isDayFirstWindow,
  };
}
