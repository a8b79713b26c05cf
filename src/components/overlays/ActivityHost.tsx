import { useSyncExternalStore } from 'react';
import { getIsActive, onActivity } from './activity';
import { ActivityIndicatorOverlay } from './ActivityIndicatorOverlay';

/** Shows that a workflow is busy, wherever the customer is. */
export const ActivityHost = () => (
  <ActivityIndicatorOverlay visible={useSyncExternalStore(onActivity, getIsActive)} />
);
