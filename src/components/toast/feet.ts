import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** How high is what stands at the lower edge of the screen in front: the tab bar, on it perhaps a page's footer. */
const feet = new Set<{ height: number }>();
const listeners = new Set<() => void>();
const tell = () => {
  for (const listener of listeners) listener();
};

/** How far up the screen in front a toast would lie on something that the customer works with. */
export const getFoot = () => [...feet].reduce((sum, { height }) => sum + height, 0);
export function onFoot(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Keeps toasts above the lowest `height` points. Gives a function that lets go of them. */
export function standBelowToasts(height: number) {
  const foot = { height };
  feet.add(foot);
  tell();
  return () => {
    feet.delete(foot);
    tell();
  };
}
/** Keeps toasts above the lowest `height` points while the caller's screen is in front. */
export function useFoot(height: number) {
  const isFocused = useIsFocused();
  useLayoutEffect(() => (isFocused ? standBelowToasts(height) : undefined), [isFocused, height]);
}
