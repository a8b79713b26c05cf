/*
 * Shows a coupon's description with its expiry text, a button that opens the terms, and for small
 * coupons a progress display. It keeps no state and relies on values that `normalizeCoupon` has
 * worked out, such as `expiresAt`, `active` and `isCompleted`.
 */
import { TextButton } from '../../components/buttons/TextButton';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { appendExpiration } from '../appendExpiration';
import { CouponProgress } from '../CouponProgress';
import type { CouponRecord } from '../CouponRecord';

/** What a coupon is for and how far it is. One that takes more than three has its bar in the toast. */
export function CouponSummary({ coupon }: { coupon: CouponRecord }) {
  // With `needed` at 2 or 3 the progress display appears. With 1 it is left out, as there is no
  // partial count to show.
  const { disclaimer, expiresAt, applied_product_quantity: needed } = coupon;
  return (
    <>
      <Text style={cls('f_b2 GREY_8')}>
        {appendExpiration(coupon.description ?? '', expiresAt)}
      </Text>
      <TextButton
        text={TEXT.COUPON_TERMS_TOUCHABLE_TEXT}
        style={cls('asfs mt2')}
        onPress={() =>
          NavigationService.push('CouponTermsActionSheetOrModal', { disclaimer, expiresAt })
        }
      />
      {needed > 1 && needed <= 3 && (
        <CouponProgress
          applied_product_quantity={needed}
          progress={coupon.active}
          isCompleted={coupon.isCompleted}
          style={cls('asfs mt3')}
        />
      )}
    </>
  );
}
