import { isEqual } from './isEqual';

const list = [1];
test.each([
  [{ a: 1, list }, { list, a: 1 }, true],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [{ list }, { list: [1] }, false],
  [{ x: undefined }, { y: undefined }, true],
  [null, undefined, true],
  [{}, null, false],
  [1, 1, false],
])('%j equals %j: %s', (a, b, equal) => expect(isEqual(a, b)).toBe(equal));
