/*
 * Shows a product's coupon with its terms folded away and, when the route brings a product, the
 * buttons to clip and fill it. The id and product come from the route, the rest of the coupon from
 * the store. One count of presses drives both the terms and the arrow in `TermsToggle`.
 * `useReportViewing` tells analytics about the view while the screen has the focus.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type LayoutAnimationConfig, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { COUPON_EVENTS } from '../../analytics/vocabulary';
import { animateNextLayout } from '../../components/layout/animateNextLayout';
import { useIsWide } from '../../components/layout/useIsWide';
import { getWrapperComponent } from '../../components/overlays/getWrapperComponent';
import { COLUMN_WIDTH } from '../../components/page/PageContext';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import type { ProductRecord } from '../../products/ProductRecord';
import { TEXT } from '../../text/TEXT';
import { buildCouponAnalytics } from '../buildCouponAnalytics';
import type { CouponRecord } from '../CouponRecord';
import { getCouponById } from '../couponsSelectors';
import { AnimatedCouponButtons } from './AnimatedCouponButtons';
import { TermsToggle } from './TermsToggle';

/**
 * Called once, when the module loads. Made during a render, the wrapper would be a new component
 * type each time, and React would mount its content afresh.
 */
const [CouponDetails, displayName] = getWrapperComponent('CouponDetails');

const FADE = { type: 'linear', property: 'opacity', duration: 250 } as const;
/**
 * On opening, the room grows during the first 250 ms and the text fades in during the next 250, so
 * it doesn't overlap what is still moving. On closing, the text starts to fade at once.
 */
const TERMS_CHANGE: LayoutAnimationConfig = {
  duration: 250,
  delete: FADE,
  update: { type: 'easeInEaseOut' },
  create: { ...FADE, delay: 250 },
};

/** The coupon of a product that the customer is looking at. */
export function CouponDetailsActionSheetOrModal() {
  const { coupon_id, product } =
    useRoute<RouteProp<Routes, 'CouponDetailsActionSheetOrModal'>>().params ?? {};
  // The id is put in after the stored fields, so a coupon that the wallet lacks still has the id
  // it needs to be clipped. The result is a new object at every render.
  const coupon = { ...useSelector(getCouponById(coupon_id)), coupon_id };
  const { width } = useWindowDimensions();
  const isWide = useIsWide();
  const content = useRef<View>(null);
  // A count, not a flag, because the arrow's angle is derived from it. An odd count means open.
  const [presses, setPresses] = useState(0);
  useReportViewing(coupon, product);

  // The animation has to be set before the state changes, since it applies to the next layout.
  const toggleTerms = () => {
    animateNextLayout(content.current, TERMS_CHANGE);
    setPresses(presses + 1);
  };
  return (
    <CouponDetails
      ignorePreviousSnapPosition
      cardStyle={isWide && { width: Math.min(0.7 * width, COLUMN_WIDTH) }}
    >
      <View ref={content} style={cls(isWide ? 'ph4 pb3' : 'gutter-h pb3')}>
        <Heading level={2} style={cls('f_ft1')}>
          {coupon.indicatorTitle ?? TEXT.COUPON}
        </Heading>
        <Text style={cls('f_b1 GREY_9 mt2')}>{coupon.description}</Text>
        <TermsToggle presses={presses} onPress={toggleTerms} />
        {presses % 2 === 1 && <Text style={cls('f_b3 GREY_6 mt2')}>{coupon.disclaimer}</Text>}
        {product && <AnimatedCouponButtons coupon={coupon} product={product} style={BUTTONS} />}
      </View>
    </CouponDetails>
  );
}
CouponDetailsActionSheetOrModal.displayName = displayName;

/**
 * Keeps 92 points of height for panels of different sizes, so a shorter one, such as the box of
 * 48, doesn't shrink the sheet.
 */
const BUTTONS = [cls('jcc mt3'), { minHeight: 92 }];

/**
 * The single fields are the dependencies because `coupon` is a new object at every render;
 * depending on it would report a view each time. A view is reported again when the focus returns
 * or a field changes, as when `savings` arrives after the coupon was opened by its id alone. The
 * default covers a route without a product.
 */
function useReportViewing(
  { coupon_provider, coupon_id, savings }: Partial<CouponRecord>,
  { id, price, bought, brandName }: Partial<ProductRecord> = {},
) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    AnalyticsService.track(
      COUPON_EVENTS.COUPON_MODAL_VIEWED,
      buildCouponAnalytics({
        coupon: { coupon_provider, coupon_id, savings },
        product: { id, price, bought, brandName },
      }),
    );
  }, [isFocused, coupon_provider, coupon_id, savings, id, price, bought, brandName]);
}
