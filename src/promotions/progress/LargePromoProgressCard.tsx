import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Touchable, type TouchableProps } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { ProgressBar } from '../../components/progress-bar/ProgressBar';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { TEXT } from '../../text/TEXT';
import { openPromoProductsActionSheet } from '../promotionsActions';
import { withZeroProgress } from '../withZeroProgress';
import { PromoPicture } from './PromoPicture';
import {
  fullSubtitles,
  getPromoSubText,
  promoProgressAccessibilityLabel,
  promoProgressProps,
} from './promoProgressTexts';
import { useLivePromotion } from './useLivePromotion';
import { usePromoProgressChangedEffect } from './usePromoProgressChangedEffect';

interface LargePromoProgressCardProps extends Omit<TouchableProps, 'onPress'> {
  promotion: PromotionRecord;
  onPress?: () => void;
}

/** How far the cart is from an offer. A press lists the products that count. */
export function LargePromoProgressCard({
  promotion: given,
  onPress,
  ...props
}: LargePromoProgressCardProps) {
  const dispatch = useDispatch();
  const promotion = useLivePromotion(given, withZeroProgress(given));
  const { displayText, promoValue, promoMax, credit } = promoProgressProps(promotion);
  const subtitle = getPromoSubText({
    promotion,
    spendGetPartialSubtitle: TEXT.PROMO_SUBTITLE_PARTIAL_PROGRESS,
    spendSavePartialSubtitle: TEXT.PROMO_SUBTITLE_PARTIAL_PROGRESS,
    ...fullSubtitles(credit),
  });
  usePromoProgressChangedEffect(promotion, displayText);
  const open = useOneShot(() => {
    dispatch(openPromoProductsActionSheet(promotion));
    onPress?.();
  });
  return (
    <Touchable
      aria-label={promoProgressAccessibilityLabel(promotion, displayText, 'products')}
      {...props}
      style={[cls('br2 layer_1'), props.style]}
      onPress={open}
    >
      <View style={cls('br2 ovh')}>
        <View style={cls('flx-row aic')}>
          <PromoPicture promotion={promotion} size={72} />
          <View style={cls('flx-i ph3')}>
            <Text numberOfLines={2} style={cls('f_c2 GREY_9')}>
              {displayText}
            </Text>
            <Text numberOfLines={1} style={cls('mt1 f_b3 GREY_6')}>
              {subtitle}
            </Text>
          </View>
        </View>
        <ProgressBar attached value={promoValue} max={promoMax} />
      </View>
    </Touchable>
  );
}
