import { getTooltipCoordinate } from './getTooltipCoordinate';

test.each([
  ['down and right', 20, 40, 100, { x: 22, y: 90 }],
  ['down and right, pushed off the edge', 100, 40, '80%', { x: 70, y: 90 }],
  ['down and left', 340, 40, 100, { x: 278, y: 90 }],
  ['up and left, pushed off the edge', 220, 700, '80%', { x: 10, y: 610 }],
  ['up and right', 20, 700, 100, { x: 22, y: 610 }],
  ['up and left from the very middle', 180, 380, 100, { x: 118, y: 290 }],
] as const)('a bubble opens %s', (_, x, y, width, corner) => {
  const target = { x, y, width: 40, height: 40 };
  const window = { width: 400, height: 800 };
  expect(getTooltipCoordinate(target, window, { width, height: '10%' })).toEqual(corner);
});
