import { createStackNavigator } from '@react-navigation/stack';
import { useSelector } from 'react-redux';
import type { Routes } from '../navigation/routes';
import { getUserId } from '../user/userSelectors';
import { PlainPage } from './PlainPage';

const Stack = createStackNavigator<Routes>();

/** Whoever is signed in sees the app, everybody else the way in. */
export function Gate() {
  const isSignedIn = useSelector(getUserId) !== undefined;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={isSignedIn ? 'App' : 'Auth'} getComponent={() => PlainPage} />
    </Stack.Navigator>
  );
}
