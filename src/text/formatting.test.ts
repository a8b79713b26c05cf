import { currencyFormat, roundToNearestDollar } from './currencyFormat';
import { formatPhoneNumber } from './formatPhoneNumber';
import { formatStatementsForA11y } from './formatStatementsForA11y';
import { getInitials } from './getInitials';
import { TEXT } from './TEXT';

test.each([
  [0, true, '$0.00'],
  [undefined, false, '$0.00'],
  ['$3.49', false, '$0.00'],
  ['12abc', false, '$0.00'],
  ['7.25', false, '$7.25'],
  [1234.5, false, '$1234.50'],
  [-3, false, '-$3.00'],
  [0.3 - 0.1 - 0.2, false, '$0.00'],
  [0.125, false, '$0.13'],
  [1.005, false, '$1.00'],
  [19.999, false, '$20.00'],
  [2.5, true, '$3'],
  [-2.5, true, '-$3'],
])('%s dollars (whole: %s) read %s', (amount, wholeDollars, shown) =>
  expect(currencyFormat(amount, wholeDollars)).toBe(shown),
);

test.each([
  [undefined, 0],
  [49, 0],
  [150, 2],
  [-250, -2],
])('%s cents are %s dollars', (cents, dollars) =>
  expect(roundToNearestDollar(cents)).toBe(dollars),
);

test.each([
  ['555.123.4567', '(555) 123-4567'],
  [5551234567, '(555) 123-4567'],
  ['+1 555 123 4567', null],
  [undefined, null],
])('the phone number %s reads %s', (value, shown) => expect(formatPhoneNumber(value)).toBe(shown));

test.each([
  ['mary ann smith', 'MS'],
  ['Jo', 'J'],
  ['Jo ', 'J'],
  [' ', ''],
  [undefined, ''],
  [TEXT.YOUR_SHOPPER, ''],
])('the initials of "%s" are "%s"', (name, initials) => expect(getInitials(name)).toBe(initials));

test.each([
  [['Added to cart', '', undefined, '2 items.'], 'Added to cart. 2 items.'],
  [['Ready?'], 'Ready?.'],
  [[], ''],
])('%j is spoken as "%s"', (statements, spoken) =>
  expect(formatStatementsForA11y(statements)).toBe(spoken),
);
