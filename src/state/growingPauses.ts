const FIRST_MS = 1000;
const LONGEST_MS = 30_000;

/** Milliseconds to wait before each further try, without an end: a line that was down once is often still down. */
export function* growingPauses(longest_ms = LONGEST_MS): Generator<number, never> {
  for (let pause = FIRST_MS; ; pause = Math.min(2 * pause, longest_ms)) yield pause;
}
