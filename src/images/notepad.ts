// A pencil that writes three lines on a pad. A document for `Animation`, 90 by 150, that ends as it begins.
import {
  box,
  documentOf,
  dot,
  fill,
  GREEN,
  layersOf,
  moving,
  ORANGE,
  still,
  WHITE,
  YELLOW,
} from './animationParts';

const FRAMES = 69;
const LILAC = [0.871, 0.851, 0.969, 1];
const PURPLE = [0.314, 0.176, 0.569, 1];
const layer = layersOf(FRAMES);

const LEFT = 28;
const LINES = [
  { y: 74, width: 34, from: 4, to: 16 },
  { y: 96, width: 26, from: 22, to: 33 },
  { y: 118, width: 32, from: 39, to: 51 },
];
const wipedOff = moving([58, [100]], [66, [0]]);

const at = (x: number, y: number) => ({ p: still([x, y, 0]) });

const CORNERS = [
  [0, 0],
  [0, 0],
  [0, 0],
];
const POINT = {
  c: true,
  i: CORNERS,
  o: CORNERS,
  v: [
    [0, 0],
    [-5, -12],
    [5, -12],
  ],
};
const ofPencil = (shapes: object[]) =>
  layer(shapes, {
    r: still(22),
    p: moving(
      ...LINES.flatMap(({ y, width, from, to }): [number, number[]][] => [
        [from, [LEFT, y, 0]],
        [to, [LEFT + width, y, 0]],
      ]),
      [FRAMES, [LEFT, LINES[0]!.y, 0]],
    ),
  });

export const notepad = documentOf(
  FRAMES,
  [
    ofPencil(box([0, -31], [10, 38], YELLOW)),
    ofPencil(box([0, -51], [10, 14], ORANGE, 3)),
    ofPencil([{ ty: 'sh', ks: still(POINT) }, fill(PURPLE)]),
    ...LINES.flatMap(({ y, width, from, to }) => [
      layer(box([width / 2, 0], [width, 4], PURPLE, 2), {
        ...at(LEFT, y),
        s: moving([from, [0, 100, 100]], [to, [100, 100, 100]]),
        o: wipedOff,
      }),
      layer(dot(9, GREEN), {
        ...at(17, y),
        s: moving([to - 2, [0, 0, 100]], [to + 4, [100, 100, 100]]),
        o: wipedOff,
      }),
      layer(dot(9, LILAC), at(17, y)),
    ]),
    layer(box([0, 0], [32, 12], GREEN, 5), at(41, 46)),
    layer(box([0, 0], [74, 94], WHITE, 8), at(41, 93)),
  ],
  [90, 150],
);
