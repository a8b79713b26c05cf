import { DEEP_LINKING } from '../state/actionTypes';

export type DeepLinkingAction =
  | {
      type: typeof DEEP_LINKING.DEEP_LINKING_INITIALIZE | typeof DEEP_LINKING.DEEP_LINKING_LOGOUT;
    }
  | { type: typeof DEEP_LINKING.DEEP_LINKING_RESOLVE; payload: string };

/** Links from outside are followed from now on, until `logoutDeepLinking`. */
export const initializeDeepLinking = (): DeepLinkingAction => ({
  type: DEEP_LINKING.DEEP_LINKING_INITIALIZE,
});
export const logoutDeepLinking = (): DeepLinkingAction => ({
  type: DEEP_LINKING.DEEP_LINKING_LOGOUT,
});
/** Goes where an address leads, as if it had been opened from outside. */
export const resolveDeepLink = (uri: string): DeepLinkingAction => ({
  type: DEEP_LINKING.DEEP_LINKING_RESOLVE,
  payload: uri,
});
