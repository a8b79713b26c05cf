import { AppState } from 'react-native';

/** "active", "background", or "inactive" on the way between them. A browser's hidden tab is in the background. */
export const appState = {
  getCurrent: () => AppState.currentState as string,
  onChange: (listener: (state: string) => void) => {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
