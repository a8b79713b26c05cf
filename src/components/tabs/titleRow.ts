/** How wide each title is, how much of their row shows, and where the row lies for each page. */
export function titleRow(count: number, available: number, widest: number) {
  const titleWidth = Math.min(available, widest) * (count > 2 ? 0.4 : 1 / count);
  const rowWidth = count * titleWidth;
  const room = Math.min(available, rowWidth);
  // Each title in the middle, as far as the ends of the row allow.
  const offsets = Array.from({ length: count }, (_, i) =>
    Math.min(0, Math.max(room - rowWidth, room / 2 - (i + 0.5) * titleWidth)),
  );
  return { titleWidth, rowWidth, room, offsets };
}
