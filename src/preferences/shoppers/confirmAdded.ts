import { hideToast } from '../../components/toast/toastActions';
import { NavigationService } from '../../navigation/NavigationService';
import { duringSession } from '../../net/duringSession';
import type { OrderRecord } from '../../orders/OrderRecord';
import { store } from '../../state/store';
import { showPreferredShopperToast } from '../preferredShopperToasts';

/** The order's screen comes in first. */
const EARLIEST_MS = 300;

function openList() {
  store.dispatch(hideToast());
  NavigationService.navigate('PreferredShoppers');
}

/** Shows the toast once the server has agreed, when the page that asked is long gone. */
export async function confirmAdded(adding: Promise<void>, shopper: OrderRecord['driver']) {
  const earliest = new Promise((resolve) => setTimeout(resolve, EARLIEST_MS));
  try {
    await duringSession()(Promise.all([adding, earliest]));
  } catch {
    return; // it has told of its failure itself
  }
  store.dispatch(showPreferredShopperToast(shopper, openList));
}
