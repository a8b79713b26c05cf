import { navigatorRef } from './NavigationService';

const getPlace = () => (navigatorRef.isReady() ? navigatorRef.getCurrentRoute()?.key : undefined);

/**
 * Call it before a wait. What it gives back tells afterwards whether the customer is still where they were. Only then
 * may the answer open, close or ask anything.
 */
export function rememberPlace() {
  const place = getPlace();
  return () => getPlace() === place;
}
