import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { ProductPicture } from '../catalog/ProductPicture';
import { groupNamed } from '../components/accessibility/groupNamed';
import { Svg } from '../components/pictures/Svg';
import { cls } from '../components/theme/classes';
import { CouponPill } from './card/CouponPill';
import { CouponTexts } from './card/CouponTexts';
import type { CouponRecord, ServerCoupon } from './CouponRecord';
import { getCouponById, isKnownCoupon } from './couponsSelectors';
import { normalizeCoupon } from './normalizeCoupon';

interface CouponCardProps {
  coupon_id: string;
  /** What the card's list knows of the coupon. It is drawn while the wallet lacks it. */
  fallback: ServerCoupon;
  isOnShelf?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One coupon, like one on paper: dashed until it is clipped, then with a folded corner. */
export function CouponCard({ coupon_id, fallback, isOnShelf = false, style }: CouponCardProps) {
  const filed = useSelector(getCouponById(coupon_id));
  const coupon = isKnownCoupon(filed) ? filed : normalizeCoupon(fallback);
  const [descriptionCut, setDescriptionCut] = useState(false);
  return (
    <View
      testID={`coupon-card-${coupon_id}`}
      {...groupNamed(coupon.description)}
      style={[
        cls('flx-row aic ba br2 bg-WHITE'),
        CARD,
        isOnShelf && ON_SHELF,
        borderOf(coupon),
        style,
      ]}
    >
      <ProductPicture url={coupon.coupon_image} style={PICTURE} />
      <CouponTexts
        coupon={coupon}
        isOnShelf={isOnShelf}
        onDescriptionCut={() => setDescriptionCut(true)}
      />
      <CouponPill coupon={coupon} descriptionCut={descriptionCut} />
      {coupon.isClipped && (
        <View pointerEvents="none" style={[cls('absolute bg-WHITE'), OVER_BORDER]}>
          <Svg
            name="folded_corner"
            size={CORNER}
            color={coupon.isCompleted ? 'GREY_3' : 'RED_LIGHT'}
          />
        </View>
      )}
    </View>
  );
}

function borderOf({ isCompleted, isClipped }: CouponRecord) {
  if (isCompleted) return cls('b--GREY_3');
  return cls(isClipped ? 'b--ORANGE_LIGHT' : 'bd b--ORANGE');
}

/** So high that the folded corner stays clear of the pill. */
const CARD = { minHeight: 108, padding: 12, columnGap: 10 };
/** Room for two lines of title and five of description: the page below stays put whichever card scrolls in. */
const ON_SHELF = { minHeight: 170 };
const PICTURE = { width: 60, height: 60 };
const CORNER = { width: 38, height: 33 };
const OVER_BORDER = { right: -1, bottom: -1 };
