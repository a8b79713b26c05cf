import { AppState, type AppStateStatus } from 'react-native';
import { wait } from '../../test/time';

AppState.currentState = 'active';
const listen = jest.spyOn(AppState, 'addEventListener');
const { asCustomer } = require('../../test/asCustomer') as typeof import('../../test/asCustomer');
const { store } = require('../state/store') as typeof import('../state/store');
const { logOut } = require('../user/userActions') as typeof import('../user/userActions');

const IPHONE: AppStateStatus[] = ['inactive', 'background'];

test('who comes back has the customer read again, but not after a glance elsewhere, or signed out', async () => {
  const world = await asCustomer('ana@example.com');
  const change = (next: AppStateStatus) =>
    listen.mock.calls.forEach(([, listener]) => listener(next));
  const readAfter = async (seconds: number, steps: AppStateStatus[] = ['background']) => {
    steps.forEach(change);
    await wait(seconds * 1000);
    world.requests.length = 0;
    change('active');
    await wait(1000);
    return world.requests.filter(({ key, method }) => key === 'USER' && method === 'GET').length;
  };
  expect([await readAfter(60), await readAfter(2)]).toEqual([1, 0]);
  expect([await readAfter(60, IPHONE), await readAfter(2, IPHONE)]).toEqual([1, 0]);
  store.dispatch(logOut());
  await wait(1000);
  expect(await readAfter(60)).toBe(0);
});
