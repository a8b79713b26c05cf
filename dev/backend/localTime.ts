const formats: Record<string, Intl.DateTimeFormat> = {};

/** What calendar and clock say at that time in a zone: '03/05/2026' and 17. */
export function localTime(time: number, timeZone: string) {
  const format = (formats[timeZone] ??= new Intl.DateTimeFormat('en-US', {
    timeZone,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: 'numeric',
    hourCycle: 'h23',
  }));
  const [date, hour] = format.format(time).split(', ');
  return { date: date!, hour: Number(hour) };
}
