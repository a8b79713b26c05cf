import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { subscribeToAction } from '../state/actionListeners';
import { APP_LIFECYCLE } from '../state/actionTypes';
import { fetchOrder } from './ordersActions';

/** Whoever comes back to the app sees what has become of the order: it is read behind what is shown. */
export function useOrderOnReturn(orderId: number | undefined) {
  const dispatch = useDispatch();
  useEffect(
    () =>
      subscribeToAction(APP_LIFECYCLE.APP_RESUME, () => {
        if (orderId) dispatch(fetchOrder(orderId, true));
      }),
    [dispatch, orderId],
  );
}
