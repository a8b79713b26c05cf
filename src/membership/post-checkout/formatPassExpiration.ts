/** The calendar day "2027-03-05" as "3/5/2027", in every time zone. Nothing for what is no such day. */
export function formatPassExpiration(text?: string | null) {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)$/.exec(text ?? '')?.map(Number) ?? [];
  if (!year || !month || !day) return undefined;
  const isInCalendar = new Date(year, month - 1, day).getMonth() === month - 1;
  return isInCalendar ? `${month}/${day}/${year}` : undefined;
}
