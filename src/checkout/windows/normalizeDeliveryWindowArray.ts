import type { ServerTimeSlot, TimeSlot } from '../TimeSlot';

/**
 * "3PM" becomes "3 pm". The hour stays the server's own: worked out from the address's one UTC offset,
 * it would be wrong for the days after a change of clocks.
 */
const getFormattedHour = (hour: string | null | undefined) =>
  (hour ?? '').replace(/\s*([ap]m)$/i, (_, half: string) => ` ${half.toLowerCase()}`);

export const normalizeDeliveryWindowArray = (slots: ServerTimeSlot[] = [], utcOffset = '') =>
  slots.map((slot): TimeSlot => {
    const start = getFormattedHour(slot.start);
    const end = getFormattedHour(slot.end);
    return {
      ...slot,
      start,
      end,
      time_zone: utcOffset,
      description: `${start} to ${end}`,
      extendedWindow: false,
    };
  });
