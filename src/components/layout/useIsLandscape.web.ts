import { useSyncExternalStore } from 'react';

/** Asks the page and not the window that React Native sees: that one shrinks when the keyboard opens. */
const query = matchMedia('(orientation: landscape)');
const follow = (listener: () => void) => {
  query.addEventListener('change', listener);
  return () => query.removeEventListener('change', listener);
};
export const useIsLandscape = () => useSyncExternalStore(follow, () => query.matches);
