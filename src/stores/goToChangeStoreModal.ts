import { NavigationService } from '../navigation/NavigationService';
import { rememberPlace } from '../navigation/rememberPlace';
import { store } from '../state/store';
import { getDefaultShoppingAddressId } from '../user/userSelectors';
import { defaultChangeStoreText } from './defaultChangeStoreText';
import { getAvailableStores } from './getAvailableStores';
import { getStoreInfo } from './getStoreInfo';
import { getGroceryStore } from './groceryStoreSelectors';

interface LinkedPage extends Partial<typeof defaultChangeStoreText> {
  store_id?: number;
  onConfirm?: () => unknown;
}

/** The last link that has led to a store. */
let latest: unknown;

/** Shows the home tab, and `onConfirm` runs once the customer shops at the store: at once, or after a yes to the change. */
export async function goToChangeStoreModal({
  store_id,
  onConfirm,
  getTitle = defaultChangeStoreText.getTitle,
  getSubtitle = defaultChangeStoreText.getSubtitle,
  getConfirmButtonText = defaultChangeStoreText.getConfirmButtonText,
}: LinkedPage) {
  const state = store.getState();
  const currentStore = getGroceryStore(state);
  NavigationService.navigate('Home');
  const isStillHere = rememberPlace();
  const own = (latest = {});
  if (store_id === undefined || store_id === currentStore.store_id) {
    onConfirm?.();
    return;
  }
  const { delivery } = await getAvailableStores(getDefaultShoppingAddressId(state));
  const storeInfo = await getStoreInfo(store_id);
  if (!storeInfo || latest !== own || !isStillHere()) return;

  const isStoreInMetro = delivery.some(({ id }) => id === store_id);
  const stores = { isStoreInMetro, storeInfo, currentStore };
  NavigationService.push('ChangeStoreModal', {
    ...stores,
    title: getTitle(stores),
    subtitle: getSubtitle(stores),
    confirmButtonText: getConfirmButtonText(stores),
    onConfirm,
  });
}
