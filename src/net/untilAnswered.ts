import { growingPauses } from '../state/growingPauses';
import { type ApiError, isRefusal } from './callApi';
import { duringSession } from './duringSession';

/** Reads until the server answers, if only with a refusal, which is thrown. */
export async function untilAnswered<R>(
  read: () => Promise<R>,
  longestPause_ms?: number,
): Promise<R> {
  const whileItLasts = duringSession();
  const pauses = growingPauses(longestPause_ms);
  for (;;) {
    try {
      return await whileItLasts(read());
    } catch (error) {
      if (isRefusal(error as ApiError)) throw error;
    }
    const pause = pauses.next().value;
    await whileItLasts(new Promise((resolve) => setTimeout(resolve, pause)));
  }
}
