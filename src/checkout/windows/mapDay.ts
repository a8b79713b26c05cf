import type { TimeSlot, TimeSlotDay } from '../TimeSlot';

/** Days and windows keep the server's order. */
export const mapDay = (slots: TimeSlot[]): TimeSlotDay[] =>
  [...new Set(slots.map(({ date }) => date))].map((date) => ({
    date,
    timeSlots: slots.filter((slot) => slot.date === date),
  }));
