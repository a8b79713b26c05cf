import { asCustomer } from '../../test/asCustomer';
import { wait } from '../../test/time';
import { fetchUser } from '../user/userActions';
import { getName } from '../user/userSelectors';
import { store } from './store';

test('what was being read while the customer was away is read anew', async () => {
  const world = await asCustomer('ana@example.com');
  world.faults.push({ match: 'USER GET', answer_delay_ms: 1000 });
  store.dispatch(fetchUser());
  await wait(100);
  world.customers[1001]!.name = 'Ana Lima'; // on another device
  store.dispatch({ type: 'APP_RESUME' });
  await wait(2000);
  expect(getName(store.getState())).toBe('Ana Lima');
});
