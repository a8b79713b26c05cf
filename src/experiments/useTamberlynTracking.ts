/*
 * Reports an exposure as soon as the variations query holds an entry for the given key. The effect
 * depends on all that the report contains, so another customer or store sends a new one, while
 * drawing again with the same values does not.
 */
import { useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ENDPOINT } from '../net/ENDPOINT';
import { request } from '../net/fetchWithAuth';
import { PostConfig } from '../net/RequestConfig';
import { useGroceryStore } from '../stores/useGroceryStore';
import { getUserState } from '../user/userSelectors';
import { useTamberlynExperimentsQuery } from './useTamberlynExperimentsQuery';

const postExposure = (payload: object) =>
  request(PostConfig({ endpoint: ENDPOINT.TAMBERLYN_TRACK_EXPERIMENT, payload }));

/** Tells the server that the customer sees its experiment: once for each customer and store. */
export function useTamberlynTracking(key: string) {
  // A `secret` in the user's state makes `signed_in` false in the report.
  const { id, secret } = useSelector(getUserState);
  const { metro_id, name, store_id, store_location_id } = useGroceryStore().store;
  const { data: variations } = useTamberlynExperimentsQuery();
  const { mutate } = useMutation({ mutationFn: postExposure });
  useEffect(() => {
    // Covers a query without data yet, an answer without variations, and a key that the answer
    // lacks.
    if (!variations?.[key]) return;
    mutate({
      key,
      user_id: String(id),
      metadata: {},
      user_traits: { signed_in: !secret, metro_id, store: name, store_id, store_location_id },
    });
  }, [key, variations, metro_id, name, store_id, store_location_id, id, secret, mutate]);
}
