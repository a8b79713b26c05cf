import { AddressFormScreen } from './form/AddressFormScreen';
import { Addresses } from './list/Addresses';
import { AddressesStack } from './list/AddressesStack';
import { NewAddressScreen } from './search/NewAddressScreen';

export const addressScreens = {
  Addresses: () => AddressesStack,
};
export const addressSetUpScreens = {
  Addresses: () => Addresses,
  AuthNewAddress: () => NewAddressScreen,
  AuthEditAddress: () => AddressFormScreen,
};
