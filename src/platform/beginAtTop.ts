interface Scroller {
  getScrollableNode(): unknown;
}

/** Phones know no other beginning. Returns how to stop waiting for it. */
export const beginAtTop: (scroller: Scroller) => () => void = () => NOOP;
