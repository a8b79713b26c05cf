/*
 * Collects details for an error report in two steps. The selectors run while rendering and the
 * returned function closes over their results, so a report shows the state of the last render, and
 * a changed value needs the new function to be registered. Only the route name is read when the
 * function is called.
 */
import { useSelector } from 'react-redux';
import { getCurrentRouteName } from '../navigation/NavigationService';
import { FetchService } from '../net/FetchService';
import { getOpenOrder } from '../orders/ordersSelectors';
import { useIsScreenReaderOn } from '../platform/accessibility';
import type { Details } from '../platform/stand-ins/crashReporter';
import { getCurrentContext, getIsCurrentContextOrder } from '../shopping/contextSelectors';
import { isEqual } from '../state/isEqual';
import { getBucketNumber, getInferredUserType, getOrderDeliveryType } from '../user/userSelectors';

/** What helps to repeat an error: what kind of customer met it, at which store, on which screen. */
export function useOnError(): () => Details {
  const userType = useSelector(getInferredUserType);
  const deliveryType = useSelector(getOrderDeliveryType);
  const bucket_number = useSelector(getBucketNumber);
  const isScreenReaderEnabled = useIsScreenReaderOn();
  const currentContext = useSelector(getCurrentContext);
  const isOrderContext = useSelector(getIsCurrentContextOrder);
  const current = useSelector(() => FetchService.getStoreParams(), isEqual);
  // Without an open order, or if it has no store, the current store stands in, so the fields below
  // can be read.
  const ofContext = useSelector(getOpenOrder)?.store ?? current;

  // Spreading false adds nothing, so outside an order the context_ keys are absent and not merely
  // undefined.
  return () => ({
    userType,
    deliveryType,
    bucket_number,
    isScreenReaderEnabled,
    currentContext,
    metro_id: current.metro_id,
    store_id: current.store_id,
    store_location_id: current.store_location_id,
    ...(isOrderContext && {
      context_metro_id: ofContext.metro_id,
      context_store_id: ofContext.store_id,
      context_store_location_id: ofContext.store_location_id,
    }),
    screen: getCurrentRouteName(),
  });
}
