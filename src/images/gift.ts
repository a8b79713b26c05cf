// A present whose lid hops, and lets out coins. A document for `Animation`, 120 by 120, that ends as it begins.
import {
  box,
  documentOf,
  dot,
  GREEN,
  layersOf,
  moving,
  ORANGE,
  still,
  YELLOW,
} from './animationParts';

const FRAMES = 300;
/** The frames at which the lid hops. */
const HOPS = [15, 115, 215];
const TEAL = [0.012, 0.529, 0.404, 1];
const layer = layersOf(FRAMES);

const loop = (x: number) => [
  { ty: 'el', p: still([x, -17]), s: still([20, 15]) },
  { ty: 'st', c: still(ORANGE), o: still(100), w: still(5), lc: 2, lj: 2 },
];
/** Repeats the stops at every hop, counted from its beginning. */
const atEachHop = (...stops: [number, number[]][]) =>
  moving(...HOPS.flatMap((hop) => stops.map(([t, s]): [number, number[]] => [hop + t, [...s]])));

const ofLid = (shapes: object[]) =>
  layer(shapes, {
    p: atEachHop([0, [60, 52, 0]], [12, [60, 32, 0]], [34, [60, 34, 0]], [44, [60, 52, 0]]),
    r: atEachHop([0, [0]], [12, [-10]], [34, [6]], [44, [0]]),
  });

const coin = (x: number, y: number, color: number[]) =>
  layer(dot(11, color), {
    p: atEachHop([3, [60, 66, 0]], [28, [x, y, 0]], [56, [x, y + 8, 0]]),
    o: atEachHop([3, [0]], [6, [100]], [40, [100]], [56, [0]]),
  });

export const gift = documentOf(FRAMES, [
  ofLid(box([0, 0], [14, 18], YELLOW)),
  ofLid(box([0, 0], [80, 18], GREEN, 4)),
  ofLid(loop(-11)),
  ofLid(loop(11)),
  layer(box([0, 22], [14, 46], YELLOW)),
  layer(box([0, 22], [68, 46], TEAL, 4)),
  coin(10, 38, YELLOW),
  coin(110, 34, ORANGE),
  coin(12, 66, ORANGE),
  coin(109, 62, YELLOW),
]);
