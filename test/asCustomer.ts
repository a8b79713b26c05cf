import { act } from '@testing-library/react-native';
import type { Patch } from '../dev/backend/layOver';
import type { RequestName } from '../dev/backend/request';
import type { World } from '../dev/backend/world';
import { queryClient } from '../src/net/queryClient';
import { persistor } from '../src/state/persistor';
import { store } from '../src/state/store';
import { getAvailableStores } from '../src/stores/getAvailableStores';
import { changeStoreAction } from '../src/stores/groceryStoreActions';
import { login, logOut } from '../src/user/userActions';
import { startWorld } from './backEnd';
import { wait } from './time';

/** The store and its sagas without any screen, with somebody of the demo world signed in until the test ends. Returns the live world. */
export async function asCustomer(email: string, part?: Patch<World>) {
  const world = startWorld(part);
  await persistor.restored;
  store.dispatch(login({ email, password: 'basket1' }));
  await wait(1000);
  return world;
}

export async function changeToStore(id: number) {
  const addressId = store.getState().user.default_shopping_address_id!;
  const { delivery } = await getAvailableStores(addressId);
  act(
    () => void store.dispatch(changeStoreAction({ store: delivery.find((one) => one.id === id)! })),
  );
  await wait(0);
}

/** What the app has asked of an endpoint, oldest first. */
export const requestsTo = (world: World, name: RequestName) =>
  world.requests.filter(({ key }) => key === name);

afterEach(async () => {
  act(() => void store.dispatch(logOut()));
  await wait(1000);
  queryClient.clear();
});
