import { isWelcome } from './isWelcome';

test.each([
  ['/control/world', 'localhost:4000', undefined, true],
  ['/control/world', '192.168.1.7:4000', 'http://192.168.1.7:4000', true],
  ['/control/world', '[::1]:4000', undefined, true],
  ['/control/world', 'localhost:4000', 'http://localhost:8081', true],
  ['/control/world', 'localhost:4000', 'http://localhost:3000', false],
  ['/control/world', 'localhost:4000', 'null', false],
  ['/control/world', 'rebound.example:4000', 'http://rebound.example:4000', false],
  ['/control/world', 'localhost.rebound.example', undefined, false],
  ['/control/world', '127.0.0.1.rebound.example', undefined, false],
  ['/fonts/Vozaz_Regular.woff2', 'localhost:4000', 'null', true],
  ['/fonts/Vozaz_Regular.woff2', 'rebound.example', undefined, false],
])('%s at %s from %s is answered: %s', (path, host, origin, isAnswered) =>
  expect(isWelcome(path, { host, origin }, ['http://localhost:8081'])).toBe(isAnswered),
);
