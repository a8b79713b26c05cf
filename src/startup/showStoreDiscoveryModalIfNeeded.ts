import { TIME_IN_MILLISECONDS } from '../config/constants';
import { pushAndWait } from '../navigation/NavigationService';
import { rememberPlace } from '../navigation/rememberPlace';
import { store } from '../state/store';
import { getAvailableStores } from '../stores/getAvailableStores';
import { getGroceryStore } from '../stores/groceryStoreSelectors';
import { storeDiscoveryStorage } from '../stores/storeDiscoveryStorage';
import { getCustomerCreatedAt, getDefaultShoppingAddressId } from '../user/userSelectors';

/** Tells of new stores at the customer's address, or of the one that is named. Each is told once. */
export async function showStoreDiscoveryModalIfNeeded(storeId?: number) {
  const state = store.getState();
  if (storeId !== undefined && storeId === getGroceryStore(state).store_id) return;

  const isStillHere = rememberPlace();
  const { delivery } = await getAvailableStores(getDefaultShoppingAddressId(state));
  const tellNoMoreOf = () => storeDiscoveryStorage.addViewedStoreIds(delivery.map(({ id }) => id));
  // To new customers every store is new.
  const age = Date.now() - Date.parse(getCustomerCreatedAt(state) ?? '');
  if (storeId === undefined && age < TIME_IN_MILLISECONDS.DAY) {
    await tellNoMoreOf();
    return;
  }
  const viewed = await storeDiscoveryStorage.getViewedStoreIds();
  const stores = delivery.filter(
    ({ id, recently_launched }) =>
      !viewed.includes(id) && (storeId === undefined ? recently_launched : id === storeId),
  );
  if (!stores.length || !isStillHere()) return;

  await tellNoMoreOf();
  await pushAndWait('StoreDiscoveryModal', { stores });
}
