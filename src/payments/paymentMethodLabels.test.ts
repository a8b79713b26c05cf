import { expirationDateA11yLabel, paymentMethodExpiration } from './expirationDate';
import { paymentMethodAccessibilityLabel, paymentMethodName } from './paymentMethodLabels';
import type { PaymentMethodRecord } from './PaymentMethodRecord';

const card = (brand?: string, exp_date?: string) => ({ brand, exp_date, last_4_digits: '4242' });

test.each<[PaymentMethodRecord | undefined, name: string, expiry: string, spoken: string]>([
  [
    card('VISA', '4-2027'),
    'Visa 4242',
    'Exp 04/27',
    'Visa ending with 4242 expiring April of 2027',
  ],
  [
    card('American Express', '12/28'),
    'AMEX 4242',
    'Exp 12/28',
    'AMEX ending with 4242 expiring December of 2028',
  ],
  [
    card('Elo', '0427'),
    'Ending in 4242',
    'Exp 0427',
    'Payment method ending with 4242 expiring 0427',
  ],
  [card(), 'Ending in 4242', '', 'Payment method ending with 4242'],
  [
    { ...card('Visa', '4/27'), stripe_tokenization_method: 'apple_pay' },
    'Apple Pay',
    '',
    'Apple Pay',
  ],
  [{ stripe_tokenization_method: 'android_pay' }, 'Google Pay', '', 'Google Pay'],
  [undefined, '', '', 'No payment method selected'],
])('%j reads %s', (method, ...texts) => {
  expect([
    paymentMethodName(method),
    paymentMethodExpiration(method),
    paymentMethodAccessibilityLabel(method),
  ]).toEqual(texts);
});

test('the end of a promotion is spoken as month and day', () => {
  expect(expirationDateA11yLabel('2/9', true)).toBe('February 09');
  expect(expirationDateA11yLabel('13/9', true)).toBe('13/9');
});
