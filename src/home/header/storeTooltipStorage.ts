import { useEffect, useState } from 'react';
import { deviceStorage } from '../../platform/deviceStorage';

const KEY = 'storeTooltipViewed';

const getDidViewStoreTooltip = async () => Boolean(await deviceStorage.getItem(KEY));

export const setStoreTooltipViewed = () => deviceStorage.setItem(KEY, 'true');

/** Whether the tooltip was dismissed on this device. Nothing until that is read, and when it cannot be. */
export function useHasShownTooltip() {
  const [hasShown, setHasShown] = useState<boolean>();
  useEffect(() => void getDidViewStoreTooltip().then(setHasShown, NOOP), []);
  return hasShown;
}
