import { NavigationService } from '../navigation/NavigationService';
import { store } from '../state/store';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { getDefaultShoppingAddressId } from '../user/userSelectors';
import type { StoreComparison } from './ChangeStoreQuestion';
import { getAvailableStores } from './getAvailableStores';
import { getStoreInfo } from './getStoreInfo';
import { getGroceryStore } from './groceryStoreSelectors';

type Text = (stores: StoreComparison) => string;

const getTitle: Text = ({ isStoreInMetro, storeInfo }) =>
  format(
    isStoreInMetro ? TEXT.STORE_MODAL_AVAILABLE_TITLE : TEXT.STORE_MODAL_UNAVAILABLE_TITLE,
    storeInfo.name,
  );
const getSubtitle: Text = ({ isStoreInMetro, storeInfo, currentStore }) =>
  isStoreInMetro
    ? format(TEXT.STORE_MODAL_AVAILABLE_SUBTITLE, currentStore.name ?? '')
    : format(TEXT.STORE_MODAL_UNAVAILABLE_SUBTITLE, storeInfo.name);
const getConfirmButtonText: Text = ({ isStoreInMetro, storeInfo }) =>
  isStoreInMetro
    ? format(TEXT.STORE_MODAL_GO_TO_STORE, storeInfo.name)
    : TEXT.STORE_MODAL_GO_TO_ADDRESSES;

interface Question {
  store_id?: number;
  onConfirm?: () => unknown;
  getTitle?: Text;
  getSubtitle?: Text;
  getConfirmButtonText?: Text;
}

/** Shows the home tab, and `onConfirm` runs once the customer shops at the store: at once, or after a yes to the change. */
export async function goToChangeStoreModal({ store_id, onConfirm, ...texts }: Question) {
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

  const stores = {
    isStoreInMetro: delivery.some(({ id }) => id === store_id),
    storeInfo,
    currentStore,
  };
  NavigationService.push('ChangeStoreModal', {
    ...stores,
    onConfirm,
    title: (texts.getTitle ?? getTitle)(stores),
    subtitle: (texts.getSubtitle ?? getSubtitle)(stores),
    confirmButtonText: (texts.getConfirmButtonText ?? getConfirmButtonText)(stores),
  });
}
