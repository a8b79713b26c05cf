/** The midnight, on this device, that begins a window's "MM/dd/yyyy". */
export function parseWindowDate(date: string) {
  const [month = NaN, day = NaN, year = NaN] = date.split('/').map(Number);
  return new Date(year, month - 1, day);
}

/** By the device's calendar. */
export const isToday = (date: string) =>
  parseWindowDate(date).toDateString() === new Date().toDateString();
