/*
 * Mounts useSetupBugsnag over the real store and, at each stage, sends an error to read back the
 * details it carries. The stages are the cart, an open order, and the time after unmounting and
 * clearing the state.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { told } from '../platform/stand-ins/told';
import { setContext } from '../shopping/contextActions';
import { store } from '../state/store';
import { clearState } from '../user/userActions';
import { useSetupBugsnag } from './useSetupBugsnag';

test('reports say at which store the customer is, and at which the open order; also after the app has closed', async () => {
  jest.spyOn(console, 'error').mockImplementation(NOOP);
  const details = () => {
    crashReporter.notify(new Error('broken'));
    return (told.crashReporter!.at(-1)![2] as { userDetails: object }).userDetails;
  };
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const app = renderHook(useSetupBugsnag, { wrapper });
  await act(async () => {});
  expect(details()).toMatchObject({ userType: 'Customer', currentContext: 'Cart' });
  expect(details()).not.toHaveProperty('context_store_id');

  act(() => {
    const order = {
      id: 5,
      status: 'open',
      store: { store_id: 2, store_location_id: 21, metro_id: 3 },
    };
    // The order is stored first, then marked as open by its id, and then made the context; without
    // the last step the context_ fields would stay out.
    store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } });
    store.dispatch({ type: 'SET_OPEN_ORDER', payload: { orderId: 5 } });
    store.dispatch(setContext('Order'));
  });
  const atOrder = { currentContext: 'Order', context_store_id: 2, context_store_location_id: 21 };
  expect(details()).toMatchObject(atOrder);

  app.unmount();
  store.dispatch(clearState());
  // The callback of the last render still answers, from the values it closed over, so clearing the
  // store cannot change them.
  expect(details()).toMatchObject(atOrder);
});
