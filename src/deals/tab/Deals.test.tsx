import { act, screen } from '@testing-library/react-native';
import { changeToStore } from '../../../test/asCustomer';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { NavigationService } from '../../navigation/NavigationService';
import type { OrderRecord } from '../../orders/OrderRecord';
import { store } from '../../state/store';

test('the deals stay while a new order has them asked for again, but not into another store', async () => {
  const world = await openApp('dee@example.com');
  act(() => NavigationService.navigate('Deals'));
  await pass(2);
  const isShown = () => screen.queryAllByText('Your usuals').length > 0;
  world.faults.push({ match: 'SHELVES_SAVINGS', times: 0, delay_ms: 5000 });
  const order = { id: 5, status: 'open' } as OrderRecord;
  act(() => void store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } }));
  await pass(1);
  expect(isShown()).toBe(true);
  await changeToStore(2);
  await pass(1);
  expect(isShown()).toBe(false);
});
