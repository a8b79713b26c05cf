import { ChangeStore } from './change/ChangeStore';
import { ChangeStoreModal } from './modals/ChangeStoreModal';
import { StoreDiscoveryModal } from './modals/StoreDiscoveryModal';

export const storeScreens = {
  ChangeStore: () => ChangeStore,
};
export const storeSetUpScreens = {
  AuthChangeStore: () => ChangeStore,
};
export const storeModals = {
  StoreDiscoveryModal: () => StoreDiscoveryModal,
  ChangeStoreModal: () => ChangeStoreModal,
};
