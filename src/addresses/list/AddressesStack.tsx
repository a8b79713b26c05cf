import { createStackNavigator } from '@react-navigation/stack';
import { ScreenLayout } from '../../components/screen/ScreenLayout';
import { fromBottom } from '../../components/screen/transitions';
import type { Routes } from '../../navigation/routes';
import { AddressFormScreen } from '../form/AddressFormScreen';
import { NewAddressScreen } from '../search/NewAddressScreen';
import { Addresses } from './Addresses';

const Stack = createStackNavigator<Routes>();

export const AddressesStack = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
  >
    <Stack.Screen name="Addresses" getComponent={() => Addresses} />
    <Stack.Group screenOptions={fromBottom}>
      <Stack.Screen name="NewAddressScreen" getComponent={() => NewAddressScreen} />
      <Stack.Screen name="EditAddress" getComponent={() => AddressFormScreen} />
    </Stack.Group>
  </Stack.Navigator>
);
