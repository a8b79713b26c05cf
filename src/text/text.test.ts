import { capitalize } from './capitalize';
import { format } from './format';

test.each([
  ['${1} before ${0}, ${1} again', ['a', 'b'], 'b before a, b again'],
  ['${0} off', ['$10 or $& or ${0}'], '$10 or $& or ${0} off'],
  ['${10} $0 {0}', ['a', 'b'], '${10} $0 {0}'],
  ['${0} miles', [3.5, 'unused'], '3.5 miles'],
])('"%s" takes its values as they are', (text, values, filled) =>
  expect(format(text, ...values)).toBe(filled),
);

test.each([
  ['élan vital', 'Élan vital'],
  ['NEW', 'NEW'],
  ['', ''],
])('"%s" with a capital is "%s"', (text, shown) => expect(capitalize(text)).toBe(shown));
