/** A pointer that has moved further than this has dragged, not pressed. */
export const DRAG_SLOP = 10;
