import { asCustomer } from '../../test/asCustomer';
import { wait } from '../../test/time';
import { store } from '../state/store';
import { logOut } from '../user/userActions';

test('who comes back has the customer read again, but not after a glance elsewhere, or signed out', async () => {
  const world = await asCustomer('ana@example.com');
  const readAfter = async (seconds: number) => {
    store.dispatch({ type: 'APP_PAUSE' });
    await wait(seconds * 1000);
    world.requests.length = 0;
    store.dispatch({ type: 'APP_RESUME' });
    await wait(1000);
    return world.requests.filter(({ key, method }) => key === 'USER' && method === 'GET').length;
  };
  expect([await readAfter(60), await readAfter(2)]).toEqual([1, 0]);
  store.dispatch(logOut());
  await wait(1000);
  expect(await readAfter(60)).toBe(0);
});
