import type { Middleware } from 'redux';
import type { ActionOf, ActionType, AppAction } from './AppAction';

interface Listener {
  run: (action: never) => void;
  isRecurring?: boolean;
}
const listenerSets = new Map<string, Set<Listener>>();

function listen(type: ActionType, listener: Listener) {
  const listeners = listenerSets.get(type) ?? new Set();
  listenerSets.set(type, listeners.add(listener));
  return () => void listeners.delete(listener);
}

/** Listeners run last: the state already holds the action, and the sagas have taken it. */
export const actionListenerMiddleware: Middleware = () => (next) => (action) => {
  next(action);
  const listeners = listenerSets.get((action as AppAction).type);
  if (!listeners) return;
  // Whoever begins to listen now waits for the next action.
  const present = [...listeners];
  for (const listener of present) {
    if (!listeners.has(listener)) continue;
    if (!listener.isRecurring) listeners.delete(listener);
    listener.run(action as never);
  }
};

/** The first action from now on that has one of these types. */
export const waitForFirstAction = <T extends ActionType>(...types: T[]) =>
  new Promise<ActionOf<T>>((resolve) => {
    for (const type of types) listen(type, { run: resolve });
  });

/** The first action of each type from now on, in the order of the types. One that is named twice must come twice. */
export const waitForActions = <T extends ActionType[]>(...types: T) =>
  Promise.all(
    types.map((type, place) => {
      const earlier = types.slice(0, place).filter((other) => other === type);
      return waitForActionAfter(earlier.length, type);
    }),
  ) as Promise<{ [I in keyof T]: ActionOf<T[I]> }>;

const waitForActionAfter = (skipped: number, type: ActionType) =>
  new Promise((resolve) => {
    const wait = (left: number): unknown =>
      listen(type, { run: left ? () => wait(left - 1) : resolve });
    wait(skipped);
  });

/** Gives a function that ends it. */
export const subscribeToAction = <T extends ActionType>(
  type: T,
  run: (action: ActionOf<T>) => void,
) => listen(type, { run, isRecurring: true });
