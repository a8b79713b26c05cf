/** The picture is scaled first and shifted then: one point of offset is `scale` points on the screen. */
export interface Zoom {
  scale: number;
  offsetX: number;
  offsetY: number;
}
interface Size {
  width: number;
  height: number;
}

const MIN_SCALE = 1;
const MAX_SCALE = 4;
export const NO_ZOOM: Zoom = { scale: MIN_SCALE, offsetX: 0, offsetY: 0 };

export const isZoomed = ({ scale }: Zoom) => scale > MIN_SCALE;

/** Nothing at the limits and beyond: the picture then stays as it is. */
export function pinched(from: Zoom, factor: number, window: Size) {
  const scale = from.scale * factor;
  return scale > MIN_SCALE && scale < MAX_SCALE ? scaledTo(scale, from, window) : undefined;
}

/** Nothing where the middle of the picture would leave the window. */
export function panned(from: Zoom, dx: number, dy: number, window: Size) {
  const offsetX = from.offsetX + dx / from.scale;
  const offsetY = from.offsetY + dy / from.scale;
  const isInside =
    Math.abs(offsetX) <= reach(window.width, from.scale) &&
    Math.abs(offsetY) <= reach(window.height, from.scale);
  return isInside ? { ...from, offsetX, offsetY } : undefined;
}

/** A step of the wheel or of a key stops at the limits, and the way back ends with the picture in the middle. */
export function stepped(from: Zoom, factor: number, window: Size) {
  const scale = Math.min(MAX_SCALE, from.scale * factor);
  return scale > MIN_SCALE ? scaledTo(scale, from, window) : NO_ZOOM;
}

const reach = (side: number, scale: number) => side / 2 / scale;
const within = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

/** A larger scale has a shorter reach. An offset left beyond it would refuse every pan. */
const scaledTo = (scale: number, from: Zoom, window: Size): Zoom => ({
  scale,
  offsetX: within(from.offsetX, reach(window.width, scale)),
  offsetY: within(from.offsetY, reach(window.height, scale)),
});
