import { underActivity } from '../../components/overlays/activity';
import {
  getSpecialRequestByDescription,
  type SpecialRequestRecord,
} from '../../my-items/SpecialRequestRecord';
import { useSpecialRequestsInfiniteQuery } from '../../my-items/useSpecialRequestsInfiniteQuery';
import { NavigationService } from '../../navigation/NavigationService';
import { rememberPlace } from '../../navigation/rememberPlace';
import { useGroceryStore } from '../../stores/useGroceryStore';

type Requests = ReturnType<typeof useSpecialRequestsInfiniteQuery>;

/**
 * Opens the special request behind a line. The line has only its text: the list is loaded until it is found there.
 * Without one the form begins with that text.
 */
export function useOpenSpecialRequest() {
  const requests = useSpecialRequestsInfiniteQuery(useGroceryStore().store.store_location_id);
  return async (text: string) => {
    const isStillHere = rememberPlace();
    const found = await underActivity(find(requests, text));
    if (isStillHere())
      NavigationService.push(
        'SpecialRequest',
        found ? { specialRequestId: found.id } : { description: text },
      );
  };
}

async function find(list: Requests, text: string): Promise<SpecialRequestRecord | undefined> {
  const loaded = list.data?.pages.flatMap(({ results }) => results);
  const found = getSpecialRequestByDescription(loaded, text);
  if (found || (loaded && !list.hasNextPage)) return found;
  const next = await (loaded ? list.fetchNextPage : list.refetch)({ cancelRefetch: false });
  return next.isError ? undefined : find(next as Requests, text);
}
