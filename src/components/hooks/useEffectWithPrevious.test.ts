/*
 * Rerenders the hook with changing values and records which earlier ones its effect is given.
 */
import { renderHook } from '@testing-library/react-native';
import { useEffectWithPrevious } from './useEffectWithPrevious';

test('each change comes with the values before it, a render without change with none', () => {
  const effect = jest.fn();
  const { rerender } = renderHook(
    ({ size }: { size: string }) => useEffectWithPrevious(effect, [size, 1]),
    { initialProps: { size: 'S' } },
  );
  // The first 'S' repeats the initial props, so only 'M' and 'L' add calls.
  for (const size of ['S', 'M', 'L']) rerender({ size });
  expect(effect.mock.calls).toEqual([[], ['S', 1], ['M', 1]]);
});
