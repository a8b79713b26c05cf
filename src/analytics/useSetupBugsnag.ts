import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { crashReporter } from '../platform/crashReporter';
import { getUserId } from '../user/userSelectors';

/** Says in every error report whose it is. */
export function useSetupBugsnag() {
  const userId = useSelector(getUserId);
  useEffect(() => {
    if (userId) crashReporter.setUser(String(userId));
  }, [userId]);
}
