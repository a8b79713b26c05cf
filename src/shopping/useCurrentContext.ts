import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setContext, type ShoppingContext } from './contextActions';
import { getCurrentContext, getIsCurrentContextOrder } from './contextSelectors';

/** Whether the customer fills the cart or edits an open order. `setContext` stays the same function. */
export function useCurrentContext() {
  const dispatch = useDispatch();
  const [change] = useState(
    () => (context?: ShoppingContext) => void dispatch(setContext(context)),
  );
  return {
    currentContext: useSelector(getCurrentContext),
    isOrderContext: useSelector(getIsCurrentContextOrder),
    setContext: change,
  };
}
