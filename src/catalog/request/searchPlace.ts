import { FetchService } from '../../net/FetchService';
import { isEqual } from '../../state/isEqual';

/** What an answer depends on beside its query: an open order has a store of its own, and gets no endcaps. */
export const getSearchPlace = () => ({
  store_location_id: FetchService.getContextParams().store_location_id,
  isOrderContext: FetchService.getIsCurrentContextOrder(),
});

export const isPlaceInUse = (place: unknown) => isEqual(place, getSearchPlace());
