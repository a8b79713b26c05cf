import { createEasedColorStops } from './createEasedColorStops';

test('a gradient passes its colours in the order of their locations', () => {
  const { colors, locations } = createEasedColorStops({
    colorStops: { 0: { color: '#ff0000' }, 1: { color: '#0000ff' }, 0.25: { color: '#00ff00' } },
  });
  expect([0, 15, 16, 31].map((i) => [locations[i], colors[i]])).toEqual([
    [0, 'rgba(255, 0, 0, 1)'],
    [0.25, 'rgba(0, 255, 0, 1)'],
    [0.25, 'rgba(0, 255, 0, 1)'],
    [1, 'rgba(0, 0, 255, 1)'],
  ]);
});
