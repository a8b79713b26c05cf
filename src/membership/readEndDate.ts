/** Plans end at a moment; passes at the start of a local day, "MM/dd/yyyy", which not every engine can parse. */
export function readEndDate(text?: string | null) {
  if (!text) return undefined;
  const [month, day, year] = text.split('/').map(Number);
  const date = year ? new Date(year, month! - 1, day) : new Date(text);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
