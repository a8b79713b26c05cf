import { useEffect, useSyncExternalStore } from 'react';
import { dismissAlerts, getAlerts, onAlerts } from '../../platform/alertQueue';
import { subscribeToAction } from '../../state/actionListeners';
import { JWT } from '../../state/actionTypes';

/** All that wait for an answer, the oldest first. */
export function useAlerts() {
  // What a customer was told or asked is not for whoever comes after a session that the server has ended.
  useEffect(() => subscribeToAction(JWT.JWT_REFRESH_FAILURE, dismissAlerts), []);
  return useSyncExternalStore(onAlerts, getAlerts);
}
