import { ChangeStore } from './change/ChangeStore';

export const storeScreens = {
  ChangeStore: () => ChangeStore,
};
export const storeSetUpScreens = {
  AuthChangeStore: () => ChangeStore,
};
