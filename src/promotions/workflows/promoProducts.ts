import { searchProducts } from '../../catalog/searchProducts';
import { NavigationService } from '../../navigation/NavigationService';
import { callApi } from '../../net/callApi';
import { FetchService } from '../../net/FetchService';
import { normalizeProduct } from '../../products/normalizeProduct';
import type { ServerProduct } from '../../products/ServerProduct';
import { PROMOTIONS } from '../../state/actionTypes';
import type { ActionOf } from '../../state/AppAction';
import { put } from '../../state/effects';
import { fetchPromoProducts as askForProducts } from '../promotionsActions';

export function* fetchPromoProducts({ promo }: ActionOf<'FETCH_PROMO_PRODUCTS'>) {
  const { response, error } = yield* callApi<{ hits?: ServerProduct[] } | undefined>({
    request: searchProducts({
      ...FetchService.getContextParams(),
      query: '',
      promotion_category_id: promo.promotion_params.category_id,
    }),
  });
  if (!response) {
    yield* put({ type: PROMOTIONS.FETCH_PROMO_PRODUCTS_FAILURE, error });
    return;
  }
  const products = (response.body?.hits ?? []).map((hit) => normalizeProduct(hit));
  yield* put({ type: PROMOTIONS.FETCH_PROMO_PRODUCTS_SUCCESS, payload: { products } });
}

export function* openPromoProductsActionSheet({
  payload: { promo },
}: ActionOf<'OPEN_PROMO_PRODUCTS_ACTION_SHEET'>) {
  yield* put(askForProducts(promo));
  const location = NavigationService.getCurrentRouteName();
  NavigationService.push('PromoProductsScreen', { promo, location });
}
