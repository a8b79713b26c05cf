import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getIsOrderLoading } from './ordersSelectors';

/** A load of an order has run since the screen opened, and none runs now: what is still missing will not come. */
export function useHasOrderLoadEnded() {
  const isLoading = useSelector(getIsOrderLoading);
  const [hasBegun, setHasBegun] = useState(false);
  if (isLoading && !hasBegun) setHasBegun(true);
  return hasBegun && !isLoading;
}
