/*
 * Runs the tracking hook against the test back end, through a login, a change of store and a
 * logout, and compares the exposures that the server has received. The list of requests only
 * grows, so each check covers everything sent so far.
 */
import { act, renderHook } from '@testing-library/react-native';
import { startWorld } from '../../test/backEnd';
import { withProviders } from '../../test/withProviders';
import type { AppAction } from '../state/AppAction';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { getAvailableStores } from '../stores/getAvailableStores';
import { changeStoreAction } from '../stores/groceryStoreActions';
import { login, logOut } from '../user/userActions';
import { useTamberlynTracking } from './useTamberlynTracking';

async function dispatch(action: AppAction) {
  act(() => void store.dispatch(action));
  // Several steps instead of one long one: an answer is drawn before time moves on, and that
  // drawing may start the next request.
  for (let i = 0; i < 3; i++) await act(() => jest.advanceTimersByTimeAsync(1000));
}

test('the server hears in which store a customer sees its experiment, and nothing of others', async () => {
  const world = startWorld();
  await persistor.restored;
  const exposures = () =>
    world.requests
      .filter(({ key }) => key === 'TAMBERLYN_TRACK_EXPERIMENT')
      .map(({ body }) => body);
  renderHook(() => {
    useTamberlynTracking('e2e-poc-experiment2');
    // The server has no variation under this key, so no exposure with it may turn up in the lists
    // below.
    useTamberlynTracking('another one');
  }, withProviders);
  await dispatch(login({ email: 'eli@example.com', password: 'basket1' }));
  const exposure = (store_id: number, store_location_id: number) => ({
    key: 'e2e-poc-experiment2',
    user_id: '1005',
    metadata: {},
    user_traits: { signed_in: true, metro_id: 71, store_id, store_location_id },
  });
  expect(exposures()).toMatchObject([exposure(1, 101)]);

  const { delivery } = await getAvailableStores(2013);
  const second = delivery!.find(({ id }) => id === 2)!;
  await dispatch(changeStoreAction({ store: second }));
  expect(exposures()).toMatchObject([exposure(1, 101), exposure(2, 201)]);
  await dispatch(logOut());
  // Still the two from before: logging out sends none.
  expect(exposures()).toHaveLength(2);
});
