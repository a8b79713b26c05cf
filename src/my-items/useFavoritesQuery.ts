import { useQuery } from '@tanstack/react-query';
import { FetchService, type StoreParams } from '../net/FetchService';
import { request } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { useContextParams } from '../orders/useContextParams';
import { normalizeFavoritesGroup, type ServerFavoritesGroup } from './FavoritesGroupRecord';
import { fetchFavoritesGroups as listRequest } from './favoritesRequests';

const normalizeFavoritesResponse = ({ body }: { body: ServerFavoritesGroup[] }) =>
  body.map(normalizeFavoritesGroup);

/** The saga refetches the copies of other stores too: each asks for its own store, not for the current one. */
async function fetchFavoritesGroups(store: StoreParams) {
  const params = { ...FetchService.getContextParams(), ...store };
  return normalizeFavoritesResponse(await request({ ...listRequest(), params }));
}

/** The groups as the server has them, with the products of the store in use: the open order's while one is edited. */
export function useFavoritesQuery() {
  const { metro_id, store_id, store_location_id } = useContextParams();
  return useQuery({
    queryKey: [QUERIES.FAVORITES, store_location_id],
    queryFn: () =>
      fetchFavoritesGroups({
        metro_id: metro_id ?? undefined,
        store_id: store_id ?? undefined,
        store_location_id: store_location_id ?? undefined,
      }),
    enabled: Boolean(store_location_id),
  });
}
