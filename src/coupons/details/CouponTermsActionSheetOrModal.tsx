/*
 * Shows a coupon's terms with the expiry appended, under a fixed title. Both texts come with the
 * route and not from the store, so whoever opens it must pass them.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { SheetTitle } from '../../components/overlays/SheetTitle';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { appendExpiration } from '../appendExpiration';

const [CouponTerms, displayName] = getWrapperComponent('CouponTerms');

/** The small print of a coupon. */
export function CouponTermsActionSheetOrModal() {
  // Opened without params, it still renders: the disclaimer falls back to an empty text.
  // `appendExpiration` puts one full stop between the two, as in "One per order. Expires
  // 3/09/2025".
  const { disclaimer, expiresAt } =
    useRoute<RouteProp<Routes, 'CouponTermsActionSheetOrModal'>>().params ?? {};
  return (
    <CouponTerms header={<SheetTitle>{TEXT.TERMS_AND_CONDITIONS}</SheetTitle>}>
      <Text style={cls(isTablet ? 'tc f_b2 GREY_8 ph4 pb4' : 'tc f_b2 GREY_8 gutter-h pb3')}>
        {appendExpiration(disclaimer ?? '', expiresAt)}
      </Text>
    </CouponTerms>
  );
}
CouponTermsActionSheetOrModal.displayName = displayName;
