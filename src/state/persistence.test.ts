import { legacy_createStore as createStore } from 'redux';
import { deviceStorage } from '../platform/deviceStorage';
import type { CustomerRecord } from '../user/CustomerRecord';
import { clearState, fetchUserSuccess } from '../user/userActions';
import { restoreState, withRestore } from './persistence';
import { rootReducer } from './rootReducer';

const start = async () => {
  const store = createStore(withRestore(rootReducer));
  await restoreState(store);
  return store;
};
const guest = { id: 5, secret: 'hush', store_id: 3, features: { mobile_leadgen: true } };

test('a restart finds the customer, their store and the device’s answers, but no secret', async () => {
  const first = await start();
  first.dispatch(fetchUserSuccess(guest as unknown as CustomerRecord));
  first.dispatch({ type: 'UPDATE_USER', payload: { permissions: { declinedHardPrompt: true } } });
  first.dispatch({ type: 'SET_CONTEXT', payload: { context: 'Order' } });
  expect(await deviceStorage.getItem('root')).not.toContain('hush');

  const second = await start();
  expect(second.getState()).toMatchObject({
    user: { id: 5, secret: '', permissions: { declinedHardPrompt: true } },
    groceryStore: { store_id: 3 },
    context: { context: 'Cart' },
  });

  second.dispatch(clearState());
  const third = await start();
  expect(third.getState().user).toMatchObject({
    bucket_number: -1,
    permissions: { declinedHardPrompt: true },
  });
  expect(third.getState().user.id).toBeUndefined();
});

test('an unreadable record counts as none', async () => {
  await deviceStorage.setItem('root', '{"user":');
  expect((await start()).getState().user.bucket_number).toBe(-1);
});
