import { StatusBar } from 'react-native';

export type BarStyle = 'dark-content' | 'light-content';

/** What each screen wants, by priority. */
const screens = new Map<string, Map<number, BarStyle>>();
let shownScreen = '';

function apply() {
  const wishes = [...(screens.get(shownScreen) ?? [])].sort(([a], [b]) => b - a);
  StatusBar.setBarStyle(wishes[0]?.[1] ?? 'dark-content', true);
}

/** The highest priority of the screen that is shown decides; a screen without a wish gets dark letters. */
export const statusBar = {
  /** Shows the bar. The app draws under it by itself. */
  setUp() {
    StatusBar.setHidden(false);
    StatusBar.setBarStyle('dark-content');
  },
  focus(screen: string) {
    shownScreen = screen;
    apply();
  },
  set(screen: string, priority: number, style: BarStyle) {
    screens.set(screen, new Map(screens.get(screen)).set(priority, style));
    if (screen === shownScreen) apply();
  },
  remove(screen: string, priority: number) {
    const wishes = screens.get(screen);
    wishes?.delete(priority);
    if (wishes?.size === 0) screens.delete(screen);
    if (screen === shownScreen) apply();
  },
};
