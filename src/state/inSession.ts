import * as plain from 'redux-saga/effects';
import { getSession } from '../user/authenticationSelectors';
import type { ActionOf, ActionType } from './AppAction';
import { select } from './effects';
import { SessionOver } from './SessionOver';
import { store } from './store';

/** Waits for an effect. When the session ends first, so does the workflow that waits. */
export function* inSession<R>(effect: plain.Effect): Generator<unknown, R, any> {
  const began = yield* select(getSession);
  const hasEnded = () => getSession(store.getState()) !== began;
  const answer = yield plain.race({ result: effect, isOver: plain.take(hasEnded) });
  if (answer.isOver) throw new SessionOver();
  return answer.result;
}

/** The first of these actions that this session brings. */
export const takeInSession = <T extends ActionType>(...types: T[]) =>
  inSession<ActionOf<T>>(plain.take(types));

/** Like `call`, for what a person or a device may take their time over. */
export const callInSession = <Args extends unknown[], R>(fn: (...args: Args) => R, ...args: Args) =>
  inSession<Awaited<R>>(plain.call(() => fn(...args)));

/** `act`, which does nothing once the session of this moment has ended. */
export function whileSessionLasts(act: () => void) {
  const began = getSession(store.getState());
  return () => {
    if (getSession(store.getState()) === began) act();
  };
}

/** For what must be tidied up after a request: that of a session which is over is never answered. */
export async function untilWorkOrSessionEnds(work: Promise<unknown>) {
  const began = getSession(store.getState());
  let stopWatching = NOOP;
  const sessionEnd = new Promise<void>((end) => {
    stopWatching = store.subscribe(() => getSession(store.getState()) !== began && end());
  });
  await Promise.race([work, sessionEnd]).finally(stopWatching);
}
