import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppAction } from '../../state/AppAction';
import type { RootState } from '../../state/rootReducer';

/** For a request whose flag does not say which order it is about: only the control that made it shows progress. */
export function useDispatchWithProgress(getIsRunning: (state: RootState) => boolean) {
  const dispatch = useDispatch();
  const isRunning = useSelector(getIsRunning);
  const [isInProgress, setIsInProgress] = useState(false);
  if (isInProgress && !isRunning) setIsInProgress(false);
  const start = (request: AppAction) => {
    dispatch(request);
    setIsInProgress(true);
  };
  return { start, isInProgress };
}
