/*
 * Checks the phone and e-mail masks in both directions, and where the caret lands once a mask has
 * rewritten the text.
 */
import { caretAfterMask, emailMaskType, phoneMaskType } from './masks';

test.each([
  ['', '', ''],
  ['555', '555', '555'],
  ['5551', '5551', '(555) 1'],
  ['(555)1', '5551', '(555) 1'],
  ['555-123-4567', '5551234567', '(555) 123-4567'],
  ['+1 (555) 123-4567', '5551234567', '(555) 123-4567'],
  ['(555) 123-45678', '5551234567', '(555) 123-4567'],
])('the phone number "%s" is stored as "%s" and shown as "%s"', (typed, stored, shown) => {
  expect(phoneMaskType.unMask(typed)).toBe(stored);
  expect(phoneMaskType.mask(stored)).toBe(shown);
});

test('an e-mail address loses all blanks', () =>
  expect(emailMaskType.unMask(' ada @example.com\u00a0\n')).toBe('ada@example.com'));

// "|" is the caret, in the text as edited and as the mask rewrites it.
test.each([
  ['at the end', '(555) 1234|', '(555) 123-4|'],
  ['in the middle', '(555) 12|4', '(555) 12|4'],
  ['before a dash', '(555) 1239|-4567', '(555) 123-9|456'],
  ['into a full number', '(555) 19|23-4567', '(555) 19|2-3456'],
  ['a blank deleted backwards', '(555)|1', '(555|) 1'],
  ['the country code before a full number', '1|(555) 123-4567', '|(555) 123-4567'],
  ['a blank in an address', 'ada. |x@y.co', 'ada.|x@y.co'],
])('the caret stays where people type: %s', (_, edited, expected) => {
  // An "@" in the row selects the e-mail mask. The text then goes through `unMask` and `mask`,
  // since the caret is worked out from the rewritten text.
  const { mask, unMask } = edited.includes('@') ? emailMaskType : phoneMaskType;
  const typed = edited.replace('|', '');
  const shown = mask(unMask(typed));
  // The index of "|" is also the caret's offset in `typed`, as only the mark is removed. In
  // "before a dash" four digits follow it, one is cut off as the eleventh, and the caret ends
  // before the remaining three.
  const caret = caretAfterMask(typed, edited.indexOf('|'), shown);
  expect(`${shown.slice(0, caret)}|${shown.slice(caret)}`).toBe(expected);
});

// Three digits follow, which puts the caret at 4, before the bracket. The forwards flag takes it
// over ")" and the blank to 6, where the next Delete reaches a digit.
test('the Delete key moves past what the mask puts back', () =>
  expect(caretAfterMask('(555 123', 4, '(555) 123', true)).toBe('(555) '.length));

// The mask adds a digit here ("12" becomes "012"). The excess is held at 0; a negative one would
// count as a following digit and pull the caret back.
test('the caret stays behind an amount that the mask fills up with zeros', () =>
  expect(caretAfterMask('$1.2', 4, '$0.12')).toBe('$0.12'.length));
