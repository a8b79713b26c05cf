// A check mark that pops up in a burst of confetti, and stays. A document for `Animation`, 120 by 120.
import { box, documentOf, dot, GREEN, layersOf, moving, still, WHITE } from './animationParts';

const FRAMES = 105;
const CONFETTI = [[1, 0.78, 0.2, 1], [1, 0.45, 0.35, 1], [0.35, 0.75, 1, 1], WHITE];
const PIECES = 14;

const layer = layersOf(FRAMES);

const corners = [
  [-12, 1],
  [-4, 9],
  [12, -8],
];
// The player writes into these lists: no two may be the same one.
const straight = () => corners.map(() => [0, 0]);
const check = layer([
  { ty: 'sh', ks: still({ c: false, v: corners, i: straight(), o: straight() }) },
  { ty: 'tm', s: still(0), e: moving([12, [0]], [26, [100]]), o: still(0), m: 1 },
  { ty: 'st', c: still(WHITE), o: still(100), w: still(6), lc: 2, lj: 2 },
]);

const disc = layer(dot(60, GREEN), {
  s: moving([0, [0, 0, 100]], [10, [115, 115, 100]], [18, [100, 100, 100]]),
});

function piece(_: unknown, index: number) {
  const angle = (2 * Math.PI * index) / PIECES;
  const reach = index % 2 ? 42 : 52;
  const [x, y] = [60 + reach * Math.cos(angle), 58 + reach * Math.sin(angle)];
  const color = CONFETTI[index % CONFETTI.length] ?? WHITE;
  return layer(box([0, 0], [index % 2 ? 6 : 10, 6], color, 2), {
    p: moving([8, [60, 60, 0]], [32, [x, y, 0]], [FRAMES, [x, y + 6, 0]]),
    r: moving([8, [0]], [FRAMES, [200 + 37 * index]]),
    o: moving([7, [0]], [8, [100]], [75, [100]], [FRAMES - 5, [0]]),
  });
}

export const celebration = documentOf(FRAMES, [
  check,
  disc,
  ...Array.from({ length: PIECES }, piece),
]);
