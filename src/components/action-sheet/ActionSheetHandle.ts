/** What a sheet or a modal can be asked to do by its `ref`. */
export interface ActionSheetHandle {
  /** Moves it away, removes its route and then resolves: the moment to navigate on. Never rejects. */
  close: () => Promise<void>;
  /** The next change of its content is animated as its `transition` says. */
  animateNextTransition: () => void;
  /** For a message above content that may be scrolled. The focus stays where it is. */
  scrollToTop: () => void;
  /** For new content, which begins at its top. The focus goes to the grab bar, and in a modal to the card. */
  focusAccessibilityToGestureHandler: () => void;
}
