import { formatPassExpiration } from './formatPassExpiration';

test.each([
  ['2024-03-05', '3/5/2024'],
  ['2027-12-01', '12/1/2027'],
  ['2027-02-30', undefined],
  ['03/05/2024', undefined],
  [null, undefined],
])('a pass that lasts until %s reads %s', (text, shown) => {
  expect(formatPassExpiration(text)).toBe(shown);
});
