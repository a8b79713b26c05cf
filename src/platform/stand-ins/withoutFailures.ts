export type Calls = Record<string, (...args: any[]) => unknown>;
type Harmless<Own extends Calls> = {
  [Name in keyof Own]: (...args: Parameters<Own[Name]>) => void;
};

/** Calls for whoever does not wait for them. What they throw goes to `onFailure`, never to the caller. */
export function withoutFailures<const Own extends Calls>(
  calls: Own,
  onFailure: (error: unknown) => void,
) {
  const guard =
    (call: Calls[string]) =>
    (...args: unknown[]) => {
      const run = async () => call(...args);
      run().catch(onFailure);
    };
  const guarded = Object.entries(calls).map(([name, call]) => [name, guard(call)]);
  return Object.fromEntries(guarded) as Harmless<Own>;
}
