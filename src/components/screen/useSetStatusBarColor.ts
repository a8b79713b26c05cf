import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { type BarStyle, statusBar } from '../../platform/statusBar';

/** What the status bar looks like over this screen, and a setter for another look. The highest priority wins. */
export function useSetStatusBarColor(style: BarStyle = 'dark-content', priority = 0) {
  const screen = useRoute().key;
  const isFocused = useIsFocused();
  useEffect(() => {
    statusBar.set(screen, priority, style);
    return () => statusBar.remove(screen, priority);
  }, [screen, priority, style]);
  useEffect(() => {
    if (isFocused) statusBar.focus(screen);
  }, [screen, isFocused]);
  return (next: BarStyle) => statusBar.set(screen, priority, next);
}
