import { hideToast } from '../../components/toast/toastActions';
import { NavigationService } from '../../navigation/NavigationService';
import type { OrderRecord } from '../../orders/OrderRecord';
import { store } from '../../state/store';
import { getSession } from '../../user/authenticationSelectors';
import { showPreferredShopperToast } from '../preferredShopperToasts';

/** The order's screen comes in first. */
const EARLIEST_MS = 300;

function openList() {
  store.dispatch(hideToast());
  NavigationService.navigate('PreferredShoppers');
}

/** Shows the toast once the server has agreed, when the page that asked is long gone. */
export async function confirmAdded(adding: Promise<void>, shopper: OrderRecord['driver']) {
  const session = getSession(store.getState());
  try {
    await Promise.all([adding, new Promise((resolve) => setTimeout(resolve, EARLIEST_MS))]);
  } catch {
    return; // it has told of its failure itself
  }
  if (session === getSession(store.getState()))
    store.dispatch(showPreferredShopperToast(shopper, openList));
}
