import { crashReporter } from '../platform/stand-ins/crashReporter';
import { store } from '../state/store';
import { getJWTState, isHydrated } from '../user/authenticationSelectors';
import { unfilledPath } from './unfilledPath';

/** Leaves the steps of reading and refreshing tokens for later reports, without the tokens. */
export function traceTokens(step: string, url?: string) {
  const state = store.getState();
  crashReporter.leaveBreadcrumb(step, {
    url: url && unfilledPath(url),
    hasRehydrated: isHydrated(state),
    expires_at: getJWTState(state).expires_at,
  });
}
