/** How many logos stand in the first of two rows. */
export const getTopRowLength = (count: number) => (count <= 3 ? count : count <= 5 ? 2 : 3);

/** How wide each of them is. */
export function getImageSize(count: number) {
  if (count <= 2) return 104;
  if (count === 3) return 80;
  if (count === 4) return isTablet ? 72 : 64;
  return isTablet ? 64 : 56;
}
