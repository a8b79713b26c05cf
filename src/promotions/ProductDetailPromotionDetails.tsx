import { useRoute } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { buildFeaturedPromotionAnalytics } from '../analytics/buildFeaturedPromotionAnalytics';
import { PROMOTION_EVENTS } from '../analytics/vocabulary';
import { Touchable } from '../components/buttons/Touchable';
import { useMount } from '../components/hooks/useMount';
import { useOneShot } from '../components/hooks/useOneShot';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import type { ProductPromotion } from '../products/ProductRecord';
import type { PromotionRecord } from '../products/PromotionRecord';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { getPromoByCategoryId } from './promotionsSelectors';

interface PromotionDetailsProps {
  promotion?: ProductPromotion;
  onPress: (
    promotion: PromotionRecord & { is_on_sale_category: false; is_marketing_category: true },
  ) => void;
  style?: StyleProp<ViewStyle>;
}

/** The promotion that a product belongs to, as it stands now; the product's own copy where the store has none. */
export function ProductDetailPromotionDetails({
  promotion: copy,
  ...props
}: PromotionDetailsProps) {
  const promotion = useSelector(getPromoByCategoryId(copy?.category_id)) ?? copy;
  return promotion ? <PromotionRow {...props} promotion={promotion} /> : null;
}

function PromotionRow({
  promotion,
  onPress,
  style,
}: Omit<PromotionDetailsProps, 'promotion'> & { promotion: PromotionRecord }) {
  const properties = {
    promotion_location: useRoute().name.toLowerCase(),
    ...buildFeaturedPromotionAnalytics(promotion),
  };
  useMount(() => AnalyticsService.track(PROMOTION_EVENTS.VIEWED, properties));
  const open = useOneShot(() => {
    onPress({ ...promotion, is_on_sale_category: false, is_marketing_category: true });
    AnalyticsService.track(PROMOTION_EVENTS.CLICKED, properties);
  });

  return (
    <Touchable
      aria-label={format(
        TEXT.PRODUCT_PROMOTION_A11Y,
        promotion.display_name,
        TEXT.SPEND_GET_TEXT_1,
      )}
      onPress={open}
      style={[cls('flx-row aic pa2 br2 bg-GREY_1'), { minHeight: 48 }, style]}
    >
      <Icon name={ICONS.SALE_ALT} size={16} color="PROMO_ORANGE" style={cls('mh2')} />
      <View style={cls('flx-i ml1')}>
        <Text style={cls('f_c2 PROMO_ORANGE')}>{promotion.display_name}</Text>
        <Text style={cls('f_b3 GREY_6')}>{TEXT.SPEND_GET_TEXT_1}</Text>
      </View>
      <View style={cls('min-wp20 aife')}>
        <Icon name={ICONS.CHEVRON_RIGHT} size={24} />
      </View>
    </Touchable>
  );
}
