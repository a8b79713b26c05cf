import { FetchService } from '../net/FetchService';
import { APP_LIFECYCLE, CART, GROCERY_STORE, SUBSTITUTIONS } from '../state/actionTypes';
import { takeEvery } from '../state/effects';
import { takeLoads } from '../state/takeLoads';
import { choiceOf, deleteSubstitute, saveSubstitute } from './workflows/changeChoice';
import { checkIfLowStock } from './workflows/checkIfLowStock';
import { fetchKnownChoices, fetchSubstitute, fetchUnknownChoices } from './workflows/fetchChoices';

interface AboutProduct {
  payload: { location?: number; product: { id?: number } };
}
const news = [SUBSTITUTIONS.SAVE_SUBSTITUTE_SUCCESS, SUBSTITUTIONS.DELETE_SUBSTITUTE_SUCCESS];
const ofOneProduct = {
  news,
  subjectOf: ({ payload: { location, product } }: AboutProduct) =>
    choiceOf(location ?? FetchService.getContextParams().store_location_id, product.id),
};

export function* substitutionsSaga() {
  yield* takeLoads({ ...ofOneProduct, asks: [CART.CART_ADD] }, checkIfLowStock);
  yield* takeLoads(
    { ...ofOneProduct, asks: [SUBSTITUTIONS.FETCH_SUBSTITUTE_REQUEST] },
    fetchSubstitute,
  );
  yield* takeLoads(
    // Another store's cart may come from the cache, without a word.
    { asks: [], changes: [CART.CART_SUCCESS, GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS], news },
    fetchUnknownChoices,
  );
  yield* takeLoads(
    { asks: [APP_LIFECYCLE.APP_RESUME, SUBSTITUTIONS.FETCH_SUBSTITUTES_REQUEST], news },
    fetchKnownChoices,
  );
  yield* takeEvery(SUBSTITUTIONS.SAVE_SUBSTITUTE_REQUEST, saveSubstitute);
  yield* takeEvery(SUBSTITUTIONS.DELETE_SUBSTITUTE_REQUEST, deleteSubstitute);
}
