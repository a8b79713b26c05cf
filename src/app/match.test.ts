import { match } from './match';

test('the first predicate that holds decides, and nothing after it runs', () => {
  const never = () => {
    throw new Error('asked');
  };
  const sizeOf = (n: number) =>
    match(n)
      .on(
        (value) => value > 100,
        () => 'large',
      )
      .on(
        (value) => value > 10,
        (value) => `medium: ${value}`,
      );
  expect(sizeOf(200).on(never, never).otherwise(never)).toBe('large');
  expect(sizeOf(20).otherwise(never)).toBe('medium: 20');
  expect(sizeOf(2).otherwise((value) => value + 1)).toBe(3);
});
