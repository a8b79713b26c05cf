import { Easing, interpolateColor } from 'react-native-reanimated';

type Curve = (part: number) => number;
const STEPS = Array.from({ length: 16 }, (_, k) => k / 15);

/** A gradient that leaves each colour and reaches the next one gently. */
export function createEasedColorStops({
  colorStops,
  easing = Easing.bezierFn(0.42, 0, 0.58, 1),
}: {
  /** By their locations from 0 to 1. A stop's own `easing` leads on to the next. */
  colorStops: Record<number, { color: string; easing?: Curve }>;
  easing?: Curve;
}) {
  const stops = Object.entries(colorStops)
    .map(([at, stop]) => ({ ...stop, at: Number(at) }))
    .sort((a, b) => a.at - b.at);
  const samples = stops.slice(1).flatMap((to, i) => {
    const from = stops[i]!;
    return STEPS.map((part) => ({
      color: interpolateColor((from.easing ?? easing)(part), [0, 1], [from.color, to.color]),
      at: from.at + (to.at - from.at) * part,
    }));
  });
  return { colors: samples.map(({ color }) => color), locations: samples.map(({ at }) => at) };
}
