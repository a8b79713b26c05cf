import { Easing, interpolateColor } from 'react-native-reanimated';

const STOPS = 16;
const EASE = Easing.bezierFn(0.42, 0, 0.58, 1);

/** A gradient that leaves one colour and reaches the other gently. */
export function easedColorStops(from: string, to: string) {
  const locations = Array.from({ length: STOPS }, (_, k) => k / (STOPS - 1));
  const colors = locations.map((at) => interpolateColor(EASE(at), [0, 1], [from, to]));
  return { colors, locations };
}
