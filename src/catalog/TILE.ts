/** Measures of a product tile, for lists that must know how many fill a window. */
export const TILE = { MIN_WIDTH: 136, USUAL_HEIGHT: 290 } as const;
