import { store } from '../state/store';
import { getSession } from '../user/authenticationSelectors';

const never = new Promise<never>(() => {});

/**
 * Lets promises through while the session of this moment lasts. After it they never settle: what a
 * former session asked for reaches nobody.
 */
export function duringSession() {
  const began = getSession(store.getState());
  const isOver = () => getSession(store.getState()) !== began;
  return async <T>(promise: Promise<T>): Promise<T> => {
    try {
      const result = await promise;
      return isOver() ? never : result;
    } catch (error) {
      if (isOver()) return never;
      throw error;
    }
  };
}
