import { onlineManager } from '@tanstack/react-query';

/** Calls `listener` when the network is back, for what was missed without it. Phones do not say so. */
export const onNetworkReturn = (listener: () => void) =>
  onlineManager.subscribe((isOnline) => {
    if (isOnline) listener();
  });
