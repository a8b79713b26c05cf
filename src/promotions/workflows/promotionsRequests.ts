import { ENDPOINT } from '../../net/ENDPOINT';
import { PostConfig } from '../../net/RequestConfig';

export const fetchAvailablePromotions = (storeId: number, metroId: number, locationId: number) =>
  PostConfig({
    endpoint: ENDPOINT.AVAILABLE_PROMOTIONS,
    payload: {
      context: {
        order_context: {
          store_id: String(storeId),
          metro_id: String(metroId),
          store_location_id: String(locationId),
        },
      },
    },
  });
