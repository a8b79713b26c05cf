interface Scroller {
  getScrollableNode(): unknown;
}

/** Phones make no mistake about where a page begins. Returns how to end the care. */
export const mendTop: (scroller: Scroller) => () => void = () => NOOP;
