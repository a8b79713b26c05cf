import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { getUserId } from '../user/userSelectors';
import { useOnError } from './useOnError';

/** Says in every error report whose it is and where they were, also in one after the sign-out. */
export function useSetupBugsnag() {
  const userId = useSelector(getUserId);
  const onError = useOnError();
  useEffect(() => {
    if (userId) crashReporter.setUser(String(userId));
  }, [userId]);
  useEffect(() => crashReporter.onError(onError), [onError]);
}
