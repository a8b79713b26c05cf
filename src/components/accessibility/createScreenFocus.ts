import type { View } from 'react-native';
import type { FocusTarget } from './AccessibilityContext';

let lastPress: { target: FocusTarget; screen: object } | undefined;

/** Keeps where the focus belongs on one screen. `place` moves it there, once the screen stands still. */
export function createScreenFocus(place: (target: View | null) => void) {
  const defaults = new Map<FocusTarget, number>();
  let returnTo: FocusTarget | undefined;
  let heir: FocusTarget | undefined;
  let timer: ReturnType<typeof setTimeout>;

  const getDefault = () => {
    const present = [...defaults].filter(([target]) => target.current);
    return present.sort(([, a], [, b]) => b - a)[0]?.[0].current ?? null;
  };
  return {
    setDefault: (target: FocusTarget, priority: number) => void defaults.set(target, priority),
    setLast: (target: FocusTarget) => {
      lastPress = { target, screen: defaults };
    },
    remove: (target: FocusTarget) => void defaults.delete(target),
    focus: (next = heir) => {
      heir = next;
      clearTimeout(timer);
      timer = setTimeout(() => {
        place(returnTo?.current ?? heir?.current ?? getDefault());
        returnTo = undefined;
      }, 50);
    },
    /** The screen is covered. Whoever left it by a press comes back there. */
    leave: () => {
      clearTimeout(timer);
      returnTo = lastPress?.screen === defaults ? lastPress.target : undefined;
      heir = undefined;
    },
  };
}
