import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { GROCERY_STORE } from '../state/actionTypes';
import { takeEvery } from '../state/effects';
import { isPlaceInUse } from './request/searchPlace';

/** A change of store empties the wallet, and only a new answer brings the coupons of its products back. */
function dropSearches() {
  const queryKey = [QUERIES.SEARCH];
  // The screens still show the former store: asked again, the new one would answer under its key.
  queryClient.removeQueries({ queryKey, predicate: (search) => !isPlaceInUse(search.queryKey[2]) });
  void queryClient.resetQueries({ queryKey });
}

export function* searchSaga() {
  yield* takeEvery(GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS, dropSearches);
}
