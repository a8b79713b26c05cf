/*
 * Checks the wording that is built from the first threshold of a promotion. One table feeds each
 * offer to both the title and the small text, so a row shows side by side what the two say at the
 * same stage. Two further tests cover the copy with its progress reset and the label for screen
 * readers.
 */
import type { PromotionRecord, PromotionThreshold } from '../../products/PromotionRecord';
import { withZeroProgress } from '../withZeroProgress';
import { getSmallPromoProgressText } from './getSmallPromoProgressText';
import { promoProgressAccessibilityLabel, promoProgressText } from './promoProgressTexts';

const SAVE = 'subtotal_discount';
/**
 * Unless a case overrides them, the amounts are cents: a credit of 500 at 2500 reads as $5 for
 * $25.
 */
const offer = (goal: Partial<PromotionThreshold>) =>
  ({
    thresholds: [{ effect_type: 'credit', effect: 500, threshold_amount: 2500, ...goal }],
  }) as PromotionRecord;

// A `remaining_amount` of 0 with progress 0.7 counts as missing, so it is worked out: 2500 * 0.3 =
// 750, hence $7.50. The effect "points" has no wording and gives empty strings.
test.each<[Partial<PromotionThreshold>, string, string]>([
  [
    { progress: 0, remaining_amount: 2500 },
    'Spend $25 for a $5 credit',
    'Spend $25, earn a $5 credit for\nyour next order',
  ],
  [
    { progress: 0.5, remaining_amount: 1250 },
    'Spend $12.50 for a $5 credit',
    'Spend $12.50 more, earn a $5\ncredit for your next order',
  ],
  [
    { progress: 1, effect: 750 },
    'You qualify for a $7.50 credit!',
    'You qualify for a $7.50 credit to use\non your next order',
  ],
  [{ progress: 0, effect_type: SAVE }, 'Spend $25 for $5 off', 'Spend $25 for $5 off at\ncheckout'],
  [
    { progress: 0.7, remaining_amount: 0, effect_type: SAVE },
    '$7.50 more for $5 off',
    'Spend $7.50 more for $5 off at\ncheckout',
  ],
  [
    { progress: 1, remaining_amount: 0, effect_type: SAVE },
    '-$5 applied at checkout',
    'Your order qualifies for $5 off at\ncheckout',
  ],
  [{ progress: 0.5, effect_type: 'points' }, '', ''],
])('%j reads "%s"', (goal, title, small) => {
  expect(promoProgressText(offer(goal))).toBe(title);
  expect(getSmallPromoProgressText(offer(goal))).toBe(small);
});

test('an offer that the customer does not have never says that they qualify', () => {
  const copy = withZeroProgress(offer({ progress: 1, remaining_amount: 0 }));
  expect(promoProgressText(copy)).toBe('Spend $25 for a $5 credit');
});

test('a screen reader hears the share, the title and where a press leads', () => {
  // 0.125 is 12.5 percent, which rounds up to 13.
  expect(promoProgressAccessibilityLabel(offer({ progress: 0.125 }), 'Title', 'info')).toBe(
    'Promotion progress 13%. Title. Mix and match eligible items. Open Promotion information',
  );
});
