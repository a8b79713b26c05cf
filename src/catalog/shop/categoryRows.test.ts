import type { CategoryRecord } from '../CategoryRecord';
import { categoryRows } from './categoryRows';

/** S is a shelf, L a link. */
test.each([
  ['SSL', 1, '0 / 1 / 2'],
  ['SSSSLL', 3, '0 1 2 / 3 / 4 5'],
  ['LSSL', 4, '0 / 1 2 / 3'],
])('%s in %d columns lies as %s', (kinds, columns, expected) => {
  const categories = kinds
    .split('')
    .map((kind) => ({ children: kind === 'S' ? [{}] : [] }) as CategoryRecord);
  const rows = categoryRows(categories, columns).map((row) => row.map(({ index }) => index));
  expect(rows.map((row) => row.join(' ')).join(' / ')).toBe(expected);
});
