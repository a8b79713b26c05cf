import { callInSession } from './inSession';
import { SessionOver } from './SessionOver';
import { sagaMiddleware } from './store';

const lastInLine = new Map<string, Promise<void>>();

/** Runs `steps` once all that came earlier with the same `subject` have ended: the server gets changes of one thing in order. */
export function* inTurn<R>(subject: string, steps: Generator<unknown, R, any>) {
  const before = lastInLine.get(subject);
  let end = () => {};
  const own = new Promise<void>((resolve) => (end = resolve));
  lastInLine.set(subject, own);
  try {
    if (before) yield* callInSession(() => before);
    return yield* steps;
  } finally {
    if (lastInLine.get(subject) === own) lastInLine.delete(subject);
    end();
  }
}

/** `inTurn` for the promise of a mutation that shares its subject with sagas. It never settles when its session ends first. */
export const workInTurn = <R>(subject: string, work: () => Promise<R>) =>
  new Promise<Awaited<R>>((resolve, reject) => {
    sagaMiddleware.run(function* () {
      try {
        resolve(yield* inTurn(subject, callInSession(work)));
      } catch (error) {
        if (!(error instanceof SessionOver)) reject(error);
      }
    });
  });

const latest = new Map<string, object>();

/**
 * `inTurn` for choices, of which the last one counts. One that is replaced while it waits is never carried out, and
 * gives `undefined`. `isReplaced` tells the steps whether a later one has come since.
 */
export function* lastInTurn<R>(
  subject: string,
  steps: (isReplaced: () => boolean) => Generator<unknown, R, any>,
): Generator<unknown, R | undefined, any> {
  const own = {};
  latest.set(subject, own);
  const isReplaced = () => latest.get(subject) !== own;
  return yield* inTurn(
    subject,
    (function* () {
      return isReplaced() ? undefined : yield* steps(isReplaced);
    })(),
  );
}
