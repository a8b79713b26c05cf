import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { call, take } from './effects';
import './persistor';
import { runSaga } from './sagaActions';
import { store } from './store';
import { useSaga } from './useSaga';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

test('a screen runs its workflow, and ends the latest run when it goes away', () => {
  const heard: string[] = [];
  const { result } = renderHook(
    () =>
      useSaga(function* () {
        heard.push('begins');
        yield* take('APP_PAUSE');
        heard.push('hears');
      }),
    { wrapper },
  );
  const [workflow, cancel] = result.current;
  cancel();
  store.dispatch(runSaga(workflow));
  store.dispatch(runSaga(workflow));
  cancel();
  store.dispatch({ type: 'APP_PAUSE' });
  expect(heard).toEqual(['begins', 'begins', 'hears']);
});

test('a workflow that fails is reported, and the next one runs', () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  const error = new Error('broken');
  const ran = jest.fn();
  store.dispatch(
    runSaga(function* () {
      yield* call(() => {
        throw error;
      });
    }),
  );
  expect(report).toHaveBeenCalledWith(error, {});
  store.dispatch(
    runSaga(function* () {
      yield ran();
    }),
  );
  expect(ran).toHaveBeenCalled();
  report.mockRestore();
});
