// What the documents for `Animation` are made of.

export const still = (value: number | number[] | object) => ({ a: 0, k: value });
/** Pairs of a frame and the value at it. Each move eases out. */
export const moving = (...stops: [number, number[]][]) => ({
  a: 1,
  k: stops.map(([t, s]) => ({ t, s, o: { x: 0.2, y: 0.6 }, i: { x: 0.4, y: 1 } })),
});
export const fill = (color: number[]) => ({ ty: 'fl', c: still(color), o: still(100) });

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
