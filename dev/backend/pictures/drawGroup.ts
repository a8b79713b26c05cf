import { drawThing, type Thing } from './drawProduct';
import { CLEAR, compose, tilt } from './layers';

/** Its middle and its size as shares of the picture, and how far it leans. */
type Place = [x: number, y: number, size: number, degrees: number];

/** For one, two and three things, the hindmost first. */
// prettier-ignore
const PLACES: Place[][] = [
  [[0.5, 0.5, 1, 0]],
  [[0.43, 0.49, 0.96, 0], [0.72, 0.73, 0.56, 10]],
  [[0.31, 0.43, 0.74, -9], [0.68, 0.42, 0.76, 8], [0.5, 0.72, 0.62, 0]],
];

/** Up to three things close together, on no ground. */
export function drawGroup(things: Thing[], length: number) {
  const side = Math.round(length);
  const layers = PLACES[things.length - 1]!.map(([x, y, size, degrees], index) => ({
    picture: tilt(drawThing(things[index]!, side * size), degrees),
    x: x * side,
    y: y * side,
  }));
  return compose(side, side, CLEAR, layers);
}
