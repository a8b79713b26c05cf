import { useFetchMore } from '../net/useFetchMore';
import { useGroceryStore } from '../stores/useGroceryStore';
import {
  useCreateSpecialRequestMutation,
  useDeleteSpecialRequestMutation,
  useUpdateSpecialRequestMutation,
} from './specialRequestMutations';
import type { SpecialRequestRecord, SpecialRequestsPage } from './SpecialRequestRecord';
import { useSpecialRequestsInfiniteQuery } from './useSpecialRequestsInfiniteQuery';

/** The customer's special requests, as far as they are loaded, and the ways to change them, which reject on a failure. */
export function useSpecialRequests() {
  const { store } = useGroceryStore();
  const query = useSpecialRequestsInfiniteQuery(store.store_location_id);
  const { data, isError, isFetching, refetch } = query;
  return {
    /** Newest first; absent while nothing is loaded. */
    results: data && newestFirst(data.pages),
    isError,
    isFetching,
    refetch,
    fetchMore: useFetchMore(query),
    createSpecialRequest: useCreateSpecialRequestMutation().mutateAsync,
    updateSpecialRequest: useUpdateSpecialRequestMutation().mutateAsync,
    deleteSpecialRequest: useDeleteSpecialRequestMutation().mutateAsync,
  };
}

const timeOf = ({ updated_at }: SpecialRequestRecord) => new Date(updated_at).getTime();
const newestFirst = (pages: SpecialRequestsPage[]) =>
  pages.flatMap(({ results }) => results).sort((a, b) => timeOf(b) - timeOf(a));
