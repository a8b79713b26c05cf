import { NO_ZOOM, panned, pinched, stepped } from './zoom';

const WINDOW = { width: 400, height: 800 };
const at = (scale: number, offsetX = 0, offsetY = 0) => ({ scale, offsetX, offsetY });

test.each([
  ['goes on from the last scale', at(2), 1.5, at(3)],
  ['to the upper limit is ignored', at(2), 2, undefined],
  ['to the lower limit is ignored', at(2), 0.5, undefined],
  ['brings an offset within its shorter reach', at(1.25, 150, -300), 2, at(2.5, 80, -160)],
])('a pinch %s', (_, from, factor, zoom) => {
  expect(pinched(from, factor, WINDOW)).toEqual(zoom);
});

test.each([
  ['follows the finger at any scale', 60, -40, at(2, 40, -20)],
  ['reaches half the window', 180, 400, at(2, 100, 200)],
  ['is ignored further to the side', 182, 0, undefined],
  ['is ignored further up', 0, -402, undefined],
])('a pan %s', (_, dx, dy, zoom) => {
  expect(panned(at(2, 10), dx, dy, WINDOW)).toEqual(zoom);
});

test('steps stop at four times, and the way back ends in the middle', () => {
  expect(stepped(at(3), 2, WINDOW)).toEqual(at(4));
  expect(stepped(at(1.2, 50, 50), 0.5, WINDOW)).toEqual(NO_ZOOM);
});
