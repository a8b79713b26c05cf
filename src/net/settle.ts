import { callInSession } from '../state/inSession';
import { type ApiError, mayHaveArrived, toApiError } from './callApi';
import { request } from './fetchWithAuth';
import type { RequestConfig } from './RequestConfig';
import { untilAnswered } from './untilAnswered';

interface Doubt<Made, Known> {
  /** Reads what the change was to change. */
  read: RequestConfig;
  /** What the lost answer said, as far as it follows from what was read; `undefined` if the change was not made. */
  find: (known: Known) => Made | undefined;
}

/**
 * Sends a change, and resolves with its answer or throws its failure as soon as it is known which of the two it was.
 * Without a clear answer the server is asked what it holds, until it says so. Until then the change is still under
 * way, and nothing may repeat it.
 */
export async function sendChange<Made, Known>(
  change: RequestConfig,
  { read, find }: Doubt<Made, Known>,
): Promise<Made> {
  try {
    return (await request<Made>(change)).body;
  } catch (error) {
    if (!mayHaveArrived(error as ApiError)) throw error;
    const made = await untilAnswered(() => request<Known>(read)).then(
      ({ body }) => find(body),
      () => undefined, // what the server does not show is not there
    );
    if (made === undefined) throw error;
    return made;
  }
}

export type Outcome<Made> =
  | { made: Made; error?: undefined }
  | { made?: undefined; error: ApiError };

/** The same from a saga: it gives a failure back, and ends with its session. */
export function* settle<Made, Known = Made>(
  change: RequestConfig,
  doubt: Doubt<Made, Known>,
): Generator<unknown, Outcome<Made>, any> {
  try {
    return { made: yield* callInSession(() => sendChange(change, doubt)) };
  } catch (thrown) {
    return { error: toApiError(thrown, change.url) };
  }
}
