// What the documents for `Animation` are made of.

export const WHITE = [1, 1, 1, 1];
export const GREEN = [0.137, 0.8, 0.42, 1];
export const YELLOW = [1, 0.8, 0, 1];
export const ORANGE = [0.937, 0.486, 0.255, 1];

export const still = (value: number | number[] | object) => ({ a: 0, k: value });
/** Pairs of a frame and the value at it. Each move eases out. */
export const moving = (...stops: [number, number[]][]) => ({
  a: 1,
  k: stops.map(([t, s]) => ({ t, s, o: { x: 0.2, y: 0.6 }, i: { x: 0.4, y: 1 } })),
});
export const fill = (color: number[]) => ({ ty: 'fl', c: still(color), o: still(100) });
export const box = (place: number[], size: number[], color: number[], corner = 0) => [
  { ty: 'rc', p: still(place), s: still(size), r: still(corner) },
  fill(color),
];
export const dot = (size: number, color: number[]) => [
  { ty: 'el', p: still([0, 0]), s: still([size, size]) },
  fill(color),
];

/** The document itself, at 30 frames a second. Its first layer lies on top. */
export const documentOf = (frames: number, layers: object[], [w, h] = [120, 120]) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: frames,
  w,
  h,
  layers,
});

/** Makes the layers of a document of 120 by 120 that lasts so many frames. Their shapes count from its middle. */
export const layersOf =
  (frames: number) =>
  (shapes: object[], moves: object = {}) => ({
    ty: 4,
    ip: 0,
    op: frames,
    st: 0,
    sr: 1,
    ks: {
      p: still([60, 60, 0]),
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
      r: still(0),
      o: still(100),
      ...moves,
    },
    shapes,
  });
