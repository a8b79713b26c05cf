import { Alert } from 'react-native';
import { currencyMaskType } from './currencyMaskType';
import { largeTipConfirmation } from './largeTipConfirmation';

test.each([
  ['', '0.00', '$0.00'],
  ['$0.005', '0.05', '$0.05'],
  ['$0.510', '5.10', '$5.10'],
  ['$12.5', '1.25', '$1.25'],
  ['$999.999', '9999.99', '$9,999.99'],
  ['-1,234,567.80 USD', '1234567.80', '$1,234,567.80'],
])('the tip "%s" is stored as %s and shown as %s', (typed, stored, shown) => {
  expect(currencyMaskType.unMask(typed)).toBe(stored);
  expect(currencyMaskType.mask(stored)).toBe(shown);
});

test.each([
  [25, '25.00', true],
  [25, '24.99', false],
  [25.01, '8.76', true],
  [25.01, '8.75', false],
  [100, '35.00', true],
  [100, '34.99', false],
  [0, '500.00', false],
])('on a subtotal of %d, a tip of %s is questioned: %s', async (subTotal, tip, isQuestioned) => {
  jest
    .spyOn(Alert, 'alert')
    .mockImplementation((_, __, buttons) => buttons!.find(({ text }) => text === 'No')!.onPress!());
  expect(await largeTipConfirmation(subTotal, tip)).toBe(!isQuestioned);
});
