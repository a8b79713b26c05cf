/*
 * Draws a clipped coupon's card from its `fallback` and checks the pill: "Shop" and pressable when
 * barcodes are known, "Clipped" and disabled when there are none.
 */
import { screen } from '@testing-library/react-native';
import { showScreen } from '../../test/showScreen';
import { CouponCard } from './CouponCard';
import type { ServerCoupon } from './CouponRecord';

const coupon: ServerCoupon = {
  coupon_id: 'c-1',
  description: 'Save $1.00 on tea',
  face_value: 100,
  clipped_at: '2025-01-01',
  completion_percent: 0,
  applied_product_quantity: 1,
};

test.each([
  [['071234100221'], 'Shop', false],
  [undefined, 'Clipped', true],
])('a clipped coupon for the barcodes %j says "%s"', async (items_upc12, name, isOff) => {
  await showScreen(<CouponCard coupon_id="c-1" fallback={{ ...coupon, items_upc12 }} />);
  // A group with a name of its own would be read, too.
  expect(screen.getAllByLabelText(/Save \$1.00 on tea/)).toHaveLength(1);
  const pill = screen.getByRole('button', { name });
  // The state may leave `disabled` out, which counts as a pill that can be pressed.
  expect(pill.props.accessibilityState?.disabled ?? false).toBe(isOff);
});
