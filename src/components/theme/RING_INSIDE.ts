/** For what would have its focus ring cut off, in a list or at an edge. */
export const RING_INSIDE = { outlineOffset: -2 };
