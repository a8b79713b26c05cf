import { useSyncExternalStore } from 'react';

const LOWEST_KEYBOARD = 120;
/** A browser says nothing of its keyboard, but less of the page is to be seen. */
function getKeyboardHeight() {
  const { height, scale } = visualViewport!;
  const covered = Math.round(document.documentElement.clientHeight - height * scale);
  return covered >= LOWEST_KEYBOARD ? covered : 0;
}
function onResize(listener: () => void) {
  visualViewport!.addEventListener('resize', listener);
  return () => visualViewport!.removeEventListener('resize', listener);
}
export const useKeyboardHeight = () => useSyncExternalStore(onResize, getKeyboardHeight);
