import { setContext } from '../shopping/contextActions';
import { getCurrentContext } from '../shopping/contextSelectors';
import { subscribeToAction, waitForActions, waitForFirstAction } from './actionListeners';
import { CONTEXT } from './actionTypes';
import { store } from './store';

const pause = () => store.dispatch({ type: 'APP_PAUSE' });
const resume = () => store.dispatch({ type: 'APP_RESUME' });
/** What a promise has given by now. */
async function resultOf<T>(promise: Promise<T>) {
  return Promise.race([promise, Promise.resolve('nothing yet')]);
}

test('a wait counts from now, and ends with the first action of any of its types', async () => {
  pause();
  const waiting = waitForFirstAction('APP_PAUSE', 'APP_RESUME');
  expect(await resultOf(waiting)).toBe('nothing yet');
  resume();
  pause();
  expect(await resultOf(waiting)).toEqual({ type: 'APP_RESUME' });
});

test('a wait for several actions gives them in the order they were named', async () => {
  const waiting = waitForActions('APP_PAUSE', 'SET_CONTEXT');
  store.dispatch(setContext('Order'));
  store.dispatch(setContext('Cart'));
  pause();
  expect(await waiting).toEqual([{ type: 'APP_PAUSE' }, setContext('Order')]);
});

test('a type that is named twice must come twice', async () => {
  const waiting = waitForActions('SET_CONTEXT', 'SET_CONTEXT');
  store.dispatch(setContext('Order'));
  store.dispatch(setContext('Cart'));
  expect(await waiting).toEqual([setContext('Order'), setContext('Cart')]);
});

test('a subscriber sees the state that its action made, until it has enough', () => {
  const seen: string[] = [];
  const stop = subscribeToAction(CONTEXT.SET_CONTEXT, () => {
    seen.push(getCurrentContext(store.getState()));
    // Began inside an action, so the next one is its first.
    void waitForFirstAction(CONTEXT.SET_CONTEXT).then(() => seen.push('later'));
  });
  store.dispatch(setContext('Order'));
  store.dispatch(setContext('Cart'));
  stop();
  stop();
  store.dispatch(setContext('Order'));
  expect(seen).toEqual(['Order', 'Cart']);
});
