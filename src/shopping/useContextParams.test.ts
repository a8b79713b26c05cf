/*
 * Checks that the hook for screens and `FetchService` for requests name the same store, for the
 * cart as well as for an edited order. The first test moves from cart to order and on to an order
 * that is unknown; the second starts before the addresses have arrived.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { asCustomer } from '../../test/asCustomer';
import { wait } from '../../test/time';
import { withProviders } from '../../test/withProviders';
import { FetchService } from '../net/FetchService';
import { store } from '../state/store';
import { useContextParams } from './useContextParams';
import { useCurrentContext } from './useCurrentContext';

test('products come from the store of the cart, or of the order that is edited, for screens and requests alike', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(NOOP);
  await asCustomer('ana@example.com', {
    customers: { 1001: { addresses: { 2001: { zip_code: '02134' } } } },
  });
  const order = {
    id: 5,
    status: 'open',
    customer_address: { zip_code: '501' },
    store: { metro_id: 72, store_id: 4, store_location_id: 401 },
  };
  store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } } as never);
  // Choosing the order is not enough: the context is still the cart, so the first expectation
  // below gets the cart's store.
  store.dispatch({ type: 'SET_OPEN_ORDER', payload: { orderId: 5 } });

  const { result } = renderHook(
    () => ({ params: useContextParams(), setContext: useCurrentContext().setContext }),
    withProviders,
  );
  // Compares both sources at each step before giving back the hook's answer.
  const shown = () => {
    expect(FetchService.getContextParams()).toEqual(result.current.params);
    return result.current.params;
  };
  const ofCart = { user_id: 1001, metro_id: 71, store_id: 1, store_location_id: 101, zip: '02134' };
  await waitFor(() => expect(shown()).toEqual(ofCart));
  act(() => result.current.setContext('Order'));
  // The store now comes from the order, and its zip `501` is padded to five digits.
  expect(shown()).toEqual({ user_id: 1001, ...order.store, zip: '00501' });
  expect(report).not.toHaveBeenCalled();

  // An order that nobody knows has no store.
  act(() => void store.dispatch({ type: 'SET_OPEN_ORDER', payload: { orderId: 6 } }));
  // The context is still the order, but none is found under id 6, so the cart's store steps in.
  expect(shown()).toEqual(ofCart);
  expect(String(report.mock.calls[0])).toMatch('no order was selected');
  report.mockRestore();
});

test('who picks up has no location until the addresses are known', async () => {
  // Holds the addresses back for 3000 ms. The first look falls before that, the wait of 4000 ms
  // ends after it.
  const faults = [{ match: 'CUSTOMER_FETCH_ADDRESSES' as const, delay_ms: 3000 }];
  await asCustomer('max@example.com', { faults });
  const { result } = renderHook(useContextParams, withProviders);
  expect(result.current.store_location_id).toBeUndefined();
  await wait(4000);
  expect(result.current.store_location_id).toBeGreaterThan(0);
  expect(FetchService.getStoreParams()).toEqual(result.current);
});
