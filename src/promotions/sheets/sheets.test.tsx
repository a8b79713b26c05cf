import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { NavigationService, navigatorRef } from '../../navigation/NavigationService';
import type { PromotionRecord } from '../../products/PromotionRecord';

async function open(
  sheet: 'TermsActionSheetOrModal' | 'PromotionDetailsActionSheet',
  details: object,
) {
  await openApp('dee@example.com');
  const promotion = { display_name: 'Brunch', terms: 'Once only.', ...details } as PromotionRecord;
  act(() => NavigationService.push(sheet, { promotion }));
  await pass(1);
}

test.each([
  [
    { valid_through_string: '6/30', full_terms_title: 'More' },
    'Once only. Expires 6/30',
    'Once only. expires June 30',
  ],
  [
    { valid_through: '2027-07-14T12:00:00' },
    'Once only. Expires 7/14',
    'Once only. expires July 14',
  ],
  [{}, 'Once only.', 'Once only.'],
])('terms with %j', async (details, shown, spoken) => {
  await open('TermsActionSheetOrModal', details);
  expect(screen.getByLabelText(spoken)).toHaveTextContent(shown);
});

test('terms lead to their full text', async () => {
  const sourceURL = 'https://example.com/terms';
  await open('TermsActionSheetOrModal', { full_terms_title: 'More', full_terms_url: sourceURL });
  fireEvent.press(screen.getByRole('button', { name: 'Once only. More' }));
  await pass(1);
  expect(navigatorRef.getCurrentRoute()).toMatchObject({
    name: 'LarkoWebView',
    params: { sourceURL },
  });
});

test.each([
  [
    [{ effect_type: 'credit', effect: 750, progress: 1 }],
    'Earn credit for your next order',
    'Place your order today and receive a $7.50 credit on your next order. Valid till',
  ],
  [
    [{ effect_type: 'subtotal_discount', effect: 1000, progress: 0.5 }],
    'Get $10 off at checkout',
    'Mix and match select items to save on this order. Valid if order placed by',
  ],
  [[], 'Earn credit for your next order', 'Valid till'],
])('details of %j', async (thresholds, name, start) => {
  await open('PromotionDetailsActionSheet', { thresholds, valid_through: '2027-06-30T00:30:00Z' });
  screen.getByRole('heading', { name });
  screen.getByText(`${start} 6/30/2027. Each promo can be used once per order.`);
});
