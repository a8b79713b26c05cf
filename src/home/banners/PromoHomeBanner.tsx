/*
 * Shows one offer with its name, description, expiry and a link to its terms, and tracks that it
 * was viewed. All content comes from the record passed in; only the pattern behind it is chosen
 * here, by the offer's type.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { PROMOTION_EVENTS, SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import { TextButton } from '../../components/buttons/TextButton';
import { CoverImage } from '../../components/pictures/CoverImage';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { PROMOTION_TYPES } from '../../config/constants';
import freeDeliveryPattern from '../../images/global-promo-free-delivery-pattern.png';
import orderDiscountPattern from '../../images/global-promo-order-discount-pattern.png';
import { NavigationService } from '../../navigation/NavigationService';
import { expirationDateA11yLabel } from '../../payments/expirationDate';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { buildMarketingPromotionAnalytics } from '../../promotions/buildMarketingPromotionAnalytics';
import { TEXT } from '../../text/TEXT';
import { BANNER } from './BANNER';

/** An offer that is meant for everybody. */
export function PromoHomeBanner({ globalPromo: promotion }: { globalPromo: PromotionRecord }) {
  const { promotion_id, type, display_name, display_description, valid_through_string } = promotion;
  // An effect event reads the record of the latest render without being a dependency, so the
  // effect below can depend on the id alone and still send current details.
  const trackViewed = useEffectEvent(() =>
    AnalyticsService.track(PROMOTION_EVENTS.VIEWED, {
      promotion_location: SCREEN_LOCATIONS.HOME,
      ...buildMarketingPromotionAnalytics(promotion),
    }),
  );
  // By its id: every change of the cart brings the same offer as a new record.
  useEffect(() => trackViewed(), [promotion_id]);

  // Every other type gets the free delivery pattern.
  const isDiscount = type === PROMOTION_TYPES.NEXT_ORDER_DISCOUNT;
  // The expiry date is turned into a boolean before `&&`, so an empty string is not left as a
  // child of the `View`, where React Native wants text inside a `Text`.
  return (
    <View style={[BANNER, cls('bg-OATMEAL')]}>
      <CoverImage
        source={isDiscount ? orderDiscountPattern : freeDeliveryPattern}
        style={cls('absolute-fill wp100 hp100 o-10')}
      />
      <Text numberOfLines={1} style={cls('f_ft2 tc ORANGE_6')}>
        {display_name}
      </Text>
      <Text numberOfLines={2} style={cls('f_b2 tc GREY_9')}>
        {display_description}
      </Text>
      <View style={cls('flx-row aic mt1')}>
        {!!valid_through_string && <Expiry date={valid_through_string} />}
        <TextButton
          text={TEXT.VIEW_TERMS}
          textProps={{ style: cls('f_b3 underline GREY_9') }}
          onPress={() => NavigationService.push('TermsActionSheetOrModal', { promotion })}
        />
      </View>
    </View>
  );
}

/**
 * Screen readers get the date in the wording of `expirationDateA11yLabel`, while the screen shows
 * the string as it came, with a full stop that parts it from the link beside it.
 */
const Expiry = ({ date }: { date: string }) => (
  <Text
    accessibilityLabel={`${TEXT.EXPIRES_TEXT_STRING} ${expirationDateA11yLabel(date, true)}`}
    style={cls('mr1 f_b3 GREY_6')}
  >
    {`${TEXT.EXPIRES_TEXT_STRING} ${date}.`}
  </Text>
);
