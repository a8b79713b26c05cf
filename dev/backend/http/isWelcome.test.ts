import { isFromHere, isWelcome } from './isWelcome';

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

test.each([
  ['127.0.0.1', { host: 'localhost:4000' }, true],
  ['::ffff:127.0.0.1', {}, true],
  ['::1', {}, true],
  ['192.168.1.7', {}, false],
  ['::ffff:192.168.1.7', {}, false],
  ['::1:2', {}, false],
  ['127.0.0.1', { 'x-forwarded-for': '203.0.113.9' }, false],
  ['127.0.0.1', { forwarded: 'for=203.0.113.9' }, false],
  ['127.0.0.1', { 'x-real-ip': '203.0.113.9' }, false],
])('the controls answer %s with %j: %s', (address, headers, isAnswered) =>
  expect(isFromHere(address, headers)).toBe(isAnswered),
);
