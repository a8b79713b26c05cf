import { renderHook } from '@testing-library/react-native';
import { performanceMonitor } from '../platform/stand-ins/performanceMonitor';
import { told } from '../platform/stand-ins/told';
import { useActionTrace } from './useActionTrace';
import { useComponentTrace } from './useComponentTrace';

const traces = () => told.performance!.map(([name, took]) => [name, took]);
beforeEach(() => {
  told.performance = [];
});

test('an action is measured from when it begins to when it ends, each time anew', () => {
  const screen = renderHook(
    ({ isLoading }: { isLoading: boolean }) =>
      useActionTrace('PlacingOrderAction', {
        startCondition: isLoading,
        stopCondition: !isLoading,
        metrics: { products: 0, store: 'Green Market' },
      }),
    { initialProps: { isLoading: false } },
  );
  for (const wait of [200, 300]) {
    screen.rerender({ isLoading: true });
    jest.advanceTimersByTime(wait / 2);
    screen.rerender({ isLoading: true });
    // The trace already runs since the condition turned, so this call must change nothing. If it
    // began anew, the first round would measure 100 instead of 200.
    screen.result.current.start();
    jest.advanceTimersByTime(wait / 2);
    screen.rerender({ isLoading: false });
    // The trace has already ended with the condition, so a second stop must not add an entry.
    screen.result.current.stop();
  }
  screen.rerender({ isLoading: true });
  jest.advanceTimersByTime(400);
  // The loading flag never turns back here; leaving the screen alone has to end the trace, at 400.
  screen.unmount();
  expect(traces()).toEqual([
    ['PlacingOrderAction', 200],
    ['PlacingOrderAction', 300],
    ['PlacingOrderAction', 400],
  ]);
  const signedOut = { user_id: '', store_id: '', user_metro_id: '', user_shopping_zip: '' };
  // The name of the store is missing because only metrics that are numbers are sent.
  expect(told.performance![0]![2]).toEqual({ ...signedOut, products: 0 });
});

test.each([
  [true, ['Home Mounted', 'Home Updated', 'Home Updated']],
  [false, ['Home Mounted']],
])('with updates %s a screen that renders three times has the traces %j', (updates, names) => {
  const screen = renderHook(() => useComponentTrace('Home', { traceComponentUpdates: updates }));
  screen.rerender({});
  screen.rerender({});
  expect(traces().map(([name]) => name)).toEqual(names);
});

const fail = () => {
  throw new Error('no service');
};
test.each([
  ['gives no trace', fail],
  ['cannot run one', () => ({ start: fail, stop: fail, putMetric: fail, putAttribute: NOOP })],
])('a screen works where the service %s', async (_, newTrace) => {
  jest.spyOn(console, 'error').mockImplementation(NOOP);
  jest.spyOn(performanceMonitor, 'newTrace').mockImplementation(newTrace);
  const useTraces = () => {
    useComponentTrace('Checkout');
    useActionTrace('PlacingOrderAction', { startCondition: true, metrics: { products: 3 } });
  };
  expect(() => renderHook(useTraces).unmount()).not.toThrow();
  // Gives waiting promises time to settle, so that a late failure would still fall within this
  // test.
  await jest.advanceTimersByTimeAsync(0);
});
