import { useSyncExternalStore } from 'react';

const KEYBOARD = 120;
/** A browser says nothing of its keyboard, but what is left of the page to see gets lower. */
const isKeyboardShown = () => {
  const { height, scale } = visualViewport!;
  return document.documentElement.clientHeight - height * scale >= KEYBOARD;
};
function onResize(listener: () => void) {
  visualViewport!.addEventListener('resize', listener);
  return () => visualViewport!.removeEventListener('resize', listener);
}
export const useIsKeyboardShown = () => useSyncExternalStore(onResize, isKeyboardShown);
