import { callInSession } from './inSession';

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
