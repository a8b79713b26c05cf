import { titleRow } from './titleRow';

test.each([
  ['two titles share a phone', 2, 400, 200, [0, 0]],
  [
    'of four titles the second stands in the middle, the last ends at the edge',
    4,
    400,
    160,
    [0, -40, -200, -240],
  ],
  ['a large window does not stretch two titles', 2, 1400, 250, [0, 0]],
  ['four titles stand still where they fit', 4, 1400, 200, [0, 0, 0, 0]],
])('%s', (_, count, available, titleWidth, offsets) => {
  const row = titleRow(count, available, 500);
  expect(row.titleWidth).toBeCloseTo(titleWidth);
  expect(row.offsets.map(Math.round).map((offset) => offset || 0)).toEqual(offsets);
});
