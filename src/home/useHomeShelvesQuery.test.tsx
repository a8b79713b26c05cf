import { renderHook } from '@testing-library/react-native';
import { asCustomer } from '../../test/asCustomer';
import { inScreen } from '../../test/inScreen';
import { wait } from '../../test/time';
import type { OrderRecord } from '../orders/OrderRecord';
import { store } from '../state/store';
import { useHomeShelvesQuery } from './useHomeShelvesQuery';

test('Home promises no offer that an order has used, until that order is cancelled', async () => {
  const world = await asCustomer('ana@example.com');
  const { result } = renderHook(useHomeShelvesQuery, inScreen);
  await wait(1000);
  const isPromised = () => JSON.stringify(result.current.data).includes('$10 off your next order');
  expect(isPromised()).toBe(true);

  const order = { id: 5, status: 'open' } as OrderRecord;
  world.customers[1001]!.used_promotions = [301];
  store.dispatch({ type: 'COMPLETE_ORDER_SUCCESS', payload: { orderId: 5, order } });
  await wait(1000);
  expect(isPromised()).toBe(false);

  world.customers[1001]!.used_promotions = [];
  store.dispatch({ type: 'ORDER_CANCEL_SUCCESS', payload: { order } });
  await wait(1000);
  expect(isPromised()).toBe(true);
});
