import { CART, GROCERY_STORE, SUBSTITUTIONS } from '../state/actionTypes';
import { takeEvery, takeLatest } from '../state/effects';
import { deleteSubstitute, saveSubstitute } from './workflows/changeChoice';
import { checkIfLowStock } from './workflows/checkIfLowStock';
import { fetchSubstituteIfNeeded, fetchSubstitutesIfNeeded } from './workflows/fetchChoices';

export function* substitutionsSaga() {
  yield* takeEvery(CART.CART_ADD, checkIfLowStock);
  // Another store's cart may come from the cache, without a word.
  yield* takeLatest(
    [CART.CART_SUCCESS, GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS],
    fetchSubstitutesIfNeeded,
  );
  yield* takeEvery(SUBSTITUTIONS.FETCH_SUBSTITUTE_REQUEST, fetchSubstituteIfNeeded);
  yield* takeEvery(SUBSTITUTIONS.SAVE_SUBSTITUTE_REQUEST, saveSubstitute);
  yield* takeEvery(SUBSTITUTIONS.DELETE_SUBSTITUTE_REQUEST, deleteSubstitute);
}
