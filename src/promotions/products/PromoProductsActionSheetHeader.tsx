import { View, type ViewProps } from 'react-native';
import { ProgressBar } from '../../components/progress-bar/ProgressBar';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { TEXT } from '../../text/TEXT';
import { PromoPicture } from '../progress/PromoPicture';
import {
  fullSubtitles,
  getPromoSubText,
  promoProgressAccessibilityLabel,
  promoProgressProps,
} from '../progress/promoProgressTexts';
import { usePromoProgressChangedEffect } from '../progress/usePromoProgressChangedEffect';

/** How far the cart is, above the products that count. */
export function PromoProductsActionSheetHeader({
  promotion,
  ...props
}: { promotion: PromotionRecord } & ViewProps) {
  const { displayText, promoValue, promoMax, credit } = promoProgressProps(promotion);
  const subtitle = getPromoSubText({
    promotion,
    spendGetPartialSubtitle: promotion.display_description,
    spendSavePartialSubtitle: TEXT.PROMO_SUBTITLE_PARTIAL_PROGRESS_SPEND_SAVE,
    ...fullSubtitles(credit),
  });
  usePromoProgressChangedEffect(promotion, displayText);
  return (
    <View
      accessible
      role="group"
      aria-label={promoProgressAccessibilityLabel(promotion, displayText)}
      {...props}
    >
      <View style={[cls('flx-row aic mb2'), { minHeight: 56 }]}>
        <PromoPicture promotion={promotion} size={48} style={cls('br2 mr3')} />
        <View style={cls('flx-i')}>
          <Text role="heading" aria-level={1} numberOfLines={1} style={cls('f_c1 GREY_9')}>
            {displayText}
          </Text>
          <Text numberOfLines={1} style={cls('f_b3 GREY_6')}>
            {subtitle}
          </Text>
        </View>
      </View>
      <ProgressBar value={promoValue} max={promoMax} />
    </View>
  );
}
