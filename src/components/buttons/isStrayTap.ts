import { type Tap, tapTime } from '../../platform/tapTime';

/** How long after the first tap of a double tap the second one comes, and how far from it. */
const SPAN_MS = 500;
const SPOT = 24;
/** Taps that follow each other as fast as this are one series: somebody taps until it is gone. */
const SERIES_MS = 350;

interface PlacedTap extends Tap {
  nativeEvent: Tap['nativeEvent'] & { pageX: number; pageY: number };
}

let last = { screen: {}, time: -Infinity, x: 0, y: 0, series_ms: SERIES_MS };

/**
 * True for the second tap of a double tap whose first one has brought another screen, and for those that follow it in
 * a series: they were not meant for what lies under the finger now. A press by key has no place and is never stray.
 */
export function isStrayTap(screen: object, event?: PlacedTap) {
  const { pageX: x = 0, pageY: y = 0 } = event?.nativeEvent ?? {};
  if (!event || (x === 0 && y === 0)) return false;
  const time = tapTime(event);
  const isSecond =
    Math.abs(time - last.time) < SPAN_MS && Math.hypot(x - last.x, y - last.y) < SPOT;
  if (isSecond && screen !== last.screen) {
    last.time = Math.max(last.time, time - SPAN_MS + last.series_ms);
    return true;
  }
  last = { screen, time, x, y, series_ms: SERIES_MS };
  return false;
}

/**
 * For a press that puts another control under the finger on the same screen: a second tap is stray there, too. Where
 * that control costs money, a slower series is one as well.
 */
export function expectStrayTap({ isCostly = false } = {}) {
  last = { ...last, screen: {}, series_ms: isCostly ? SPAN_MS : SERIES_MS };
}
