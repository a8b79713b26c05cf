import { act, renderHook, waitFor } from '@testing-library/react-native';
import { startWorld } from '../../test/backEnd';
import { withProviders } from '../../test/withProviders';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { login, logOut } from '../user/userActions';
import { useContextParams } from './useContextParams';
import { useCurrentContext } from './useCurrentContext';

test('products come from the store of the cart, or of the order that is edited', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(NOOP);
  startWorld({ customers: { 1001: { addresses: { 2001: { zip_code: '02134' } } } } });
  await persistor.restored;
  store.dispatch(login({ email: 'ana@example.com', password: 'basket1' }));
  await waitFor(() => expect(store.getState().user.id).toBe(1001));
  const order = {
    id: 5,
    status: 'open',
    store: { metro_id: 72, store_id: 4, store_location_id: 401 },
  };
  store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } });
  store.dispatch({ type: 'SET_OPEN_ORDER', payload: { orderId: 5 } });

  const { result } = renderHook(
    () => ({ params: useContextParams(), setContext: useCurrentContext().setContext }),
    withProviders,
  );
  const customer = { user_id: 1001, zip: '02134' };
  const ofCart = { ...customer, metro_id: 71, store_id: 1, store_location_id: 101 };
  await waitFor(() => expect(result.current.params).toEqual(ofCart));
  act(() => result.current.setContext('Order'));
  expect(result.current.params).toEqual({ ...customer, ...order.store });
  expect(report).not.toHaveBeenCalled();

  act(() => void store.dispatch({ type: 'SET_OPEN_ORDER', payload: { orderId: 6 } }));
  expect(report).toHaveBeenCalledTimes(1);
  act(() => result.current.setContext());
  expect(result.current.params).toEqual(ofCart);
  act(() => void store.dispatch(logOut()));
  report.mockRestore();
});
