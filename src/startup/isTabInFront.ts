import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigatorRef } from '../navigation/NavigationService';

type State = NavigationState | PartialState<NavigationState>;

/** Whether the customer sees a tab's own first screen, and so is not in the middle of anything. */
export function isTabInFront() {
  let state: State | undefined = navigatorRef.isReady() ? navigatorRef.getRootState() : undefined;
  while (state) {
    const { type, routes, index = 0 }: State = state;
    const inner: State | undefined = routes[index]?.state;
    if (type === 'tab') return !inner?.index;
    state = inner;
  }
  return false;
}
