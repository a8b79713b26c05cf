import { readCode } from './readCode';

test.each([
  ['a digit is typed', '1234', '123', false, '1234'],
  ['a code is pasted as the e-mail shows it', '123 456', '', false, '123456'],
  ['it is pasted behind the first digits', '12123456', '12', false, '123456'],
  ['it is pasted over another one', '654321123456', '654321', false, '123456'],
  ['one key too many', '1234567', '123456', false, '123456'],
  ['the first key after a refusal', '1234567', '123456', true, '7'],
  ['a new code pasted after a refusal', '123456 654 321', '123456', true, '654321'],
  ['a refused code is corrected', '12345', '123456', true, '12345'],
])('%s', (_, text, before, wasRefused, code) => {
  expect(readCode(text, before, wasRefused)).toBe(code);
});
