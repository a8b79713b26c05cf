/** "MM/dd/yyyy", of the local day. */
export function getFormatedDate(date: Date) {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map((part) =>
    String(part).padStart(2, '0'),
  );
  return `${month}/${day}/${date.getFullYear()}`;
}
