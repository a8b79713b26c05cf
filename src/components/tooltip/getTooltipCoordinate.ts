/** Points, or a share of the window. */
export type Length = number | `${number}%`;

/** From the target, and from the window's edge. */
const GAP = 10;
/** How far the bubble reaches beyond the target's centre, where its arrow is. */
const OVERHANG = 18;
/** Up-left, up-right, down-right, down-left: of equal ones the first wins. */
const DIRECTIONS = [
  [-1, -1],
  [1, -1],
  [1, 1],
  [-1, 1],
] as const;

const toPoints = (length: Length, whole: number) =>
  typeof length === 'number' ? length : (parseFloat(length) / 100) * whole;

/** The upper left corner of a bubble, which opens from its target into the largest part of the window. */
export function getTooltipCoordinate(
  target: { x: number; y: number; width: number; height: number },
  window: { width: number; height: number },
  bubble: { width: Length; height: Length },
) {
  const width = toPoints(bubble.width, window.width);
  const height = toPoints(bubble.height, window.height);
  const centreX = target.x + target.width / 2;
  const centreY = target.y + target.height / 2;
  const areaOf = ([sx, sy]: (typeof DIRECTIONS)[number]) =>
    (sx < 0 ? centreX : window.width - centreX) * (sy < 0 ? centreY : window.height - centreY);
  const [sx, sy] = DIRECTIONS.reduce((best, next) => (areaOf(next) > areaOf(best) ? next : best));

  const y = centreY + sy * (target.height / 2 + GAP) - (sy < 0 ? height : 0);
  if (sx > 0) {
    const x = centreX - OVERHANG;
    return { x: x + width <= window.width ? x : window.width - width - GAP, y };
  }
  const x = centreX + OVERHANG - width;
  if (x > window.width) return { x: window.width - GAP, y };
  return { x: x < 1 ? GAP : x, y };
}
