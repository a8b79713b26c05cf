import { NavigationService } from '../navigation/NavigationService';
import { store } from '../state/store';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { getDefaultShoppingAddressId } from '../user/userSelectors';
import { getAvailableStores } from './getAvailableStores';
import { getStoreInfo } from './getStoreInfo';
import { getGroceryStore } from './groceryStoreSelectors';

interface LinkedPage {
  store_id?: number;
  onConfirm?: () => unknown;
}

/** Shows the home tab, and `onConfirm` runs once the customer shops at the store: at once, or after a yes to the change. */
export async function goToChangeStoreModal({ store_id, onConfirm }: LinkedPage) {
  const state = store.getState();
  const currentStore = getGroceryStore(state);
  NavigationService.navigate('Home');
  if (store_id === undefined || store_id === currentStore.store_id) {
    onConfirm?.();
    return;
  }
  const { delivery = [] } = await getAvailableStores(getDefaultShoppingAddressId(state));
  const storeInfo = await getStoreInfo(store_id);
  if (!storeInfo) return;

  const { name } = storeInfo;
  const isStoreInMetro = delivery.some(({ id }) => id === store_id);
  const texts = isStoreInMetro
    ? {
        title: format(TEXT.STORE_MODAL_AVAILABLE_TITLE, name),
        subtitle: format(TEXT.STORE_MODAL_AVAILABLE_SUBTITLE, currentStore.name ?? ''),
        confirmButtonText: format(TEXT.STORE_MODAL_GO_TO_STORE, name),
      }
    : {
        title: format(TEXT.STORE_MODAL_UNAVAILABLE_TITLE, name),
        subtitle: format(TEXT.STORE_MODAL_UNAVAILABLE_SUBTITLE, name),
        confirmButtonText: TEXT.STORE_MODAL_GO_TO_ADDRESSES,
      };
  NavigationService.push('ChangeStoreModal', {
    ...texts,
    isStoreInMetro,
    storeInfo,
    currentStore,
    onConfirm,
  });
}
