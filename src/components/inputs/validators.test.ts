/*
 * Runs validators over values they must accept and values they must refuse. Only `isValid` is
 * compared, so messages and steps play no part.
 */
import * as validators from './validators';

const { Email, ExactLength, ExpiredDate, IsRequired, MaxLength, MinLength, NotEqualTo } =
  validators;
const { Card, Pattern, Phone, PromoCode, ValidDate } = validators;
/**
 * A fixed clock keeps the row from ageing. Months count from 0, so the limit is 2612: "127" is
 * padded to "0127", read as 2701 and passes, while "1126" gives 2611 and fails.
 */
const december2026 = ExpiredDate('', new Date(2026, 11, 31));
/**
 * A `g` expression keeps `lastIndex` between calls to `test`, which would miss the second "a" in a
 * row. `search` starts at the front each time.
 */
const repeated = Pattern(/a/g, '');

// In the card row "42424242424242" has a fitting Luhn sum of 70 (seven times 8 + 2) and is refused
// for its length alone: a number starting with 42 needs 16 digits.
test.each([
  ['required', IsRequired(''), ['a', ' a '], ['', ' \n']],
  ['at most 2', MaxLength(2, ''), ['', 'ab'], ['abc']],
  ['at least 2', MinLength(2, ''), ['ab', 'abc'], ['a']],
  ['exactly 2', ExactLength(2, ''), ['ab'], ['a', 'abc']],
  ['not "Milk"', NotEqualTo('Milk', ''), ['milk', 'Milk '], ['Milk']],
  ['a pattern that remembers its last match', repeated, ['a', 'a', 'a'], ['b']],
  [
    'an e-mail address',
    Email(''),
    ['a@b.co', 'ada.l+x@mail.example.com', '"a b"@b-c.org', 'a@[127.0.0.1]', 'é@x.fr'],
    [
      '',
      'a@b',
      'a@b.c',
      'a.@b.co',
      '.a@b.co',
      'a b@c.co',
      'a@b..co',
      'a@b.co ',
      'a@b.co\n',
      'a@b@c.co',
    ],
  ],
  ['a phone number', Phone(''), ['5551234567'], ['555123456', '15551234567', '٥٥٥١٢٣٤٥٦٧']],
  ['a month and year', ValidDate(''), ['0127', '1200'], ['0027', '1327', '127', '01/27']],
  ['not expired', december2026, ['1226', '127', '0130'], ['1126', '', 'ab', '/']],
  [
    'a card number',
    Card(''),
    ['4242424242424242', '378282246310005', '30569309025904', '36227206271667'],
    ['4242424242424241', '0000000000000000', '42424242424242', '4242 4242 4242 4242', ''],
  ],
  ['no refused code', PromoCode('', 'Expired'), ['', 'MILK'], []],
  ['a refused code', PromoCode('MILK', 'Expired'), [], ['MILK']],
])('%s', (_, validator, right, wrong) => {
  // Filtering for the misjudged values makes a failing row name them.
  expect(right.filter((value) => !validator(value).isValid)).toEqual([]);
  expect(wrong.filter((value) => validator(value).isValid)).toEqual([]);
});
