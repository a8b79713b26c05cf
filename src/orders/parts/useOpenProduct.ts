import { useDispatch } from 'react-redux';
import { getZarvoProducts } from '../../catalog/getZarvoProducts';
import { underActivity } from '../../components/overlays/activity';
import { ORDER_CONTEXT } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import { rememberPlace } from '../../navigation/rememberPlace';
import { explainFailure } from '../../net/explainFailure';
import { isCustom } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import { setContext } from '../../shopping/contextActions';
import {
  showCannotOpenCustomProduct,
  showNoLongerSold,
  showSwitchStoresToOpenItemInfo,
} from '../ordersToasts';

/** Opens a product of an order as the store sells it now: the line only knows the price of its day. */
export function useOpenProduct(isOfCurrentStore: boolean) {
  const dispatch = useDispatch();
  return (ordered: ProductRecord) => {
    if (isCustom(ordered)) return void dispatch(showCannotOpenCustomProduct());
    if (!isOfCurrentStore) return void dispatch(showSwitchStoresToOpenItemInfo());

    const isStillHere = rememberPlace();
    underActivity(getZarvoProducts([ordered.id!])).then(([product]) => {
      if (!isStillHere()) return;
      if (!product) return void dispatch(showNoLongerSold());
      dispatch(setContext(ORDER_CONTEXT.CART));
      NavigationService.push('ProductDetails', { product });
    }, explainFailure);
  };
}
