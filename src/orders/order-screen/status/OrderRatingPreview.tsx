import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '../../../components/buttons/Touchable';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { Icon } from '../../../components/icons/Icon';
import { ICONS } from '../../../components/icons/ICONS';
import { cls } from '../../../components/theme/classes';
import { NavigationService } from '../../../navigation/NavigationService';
import { format } from '../../../text/format';
import { canRate } from '../../canRate';
import type { OrderRecord } from '../../OrderRecord';
import { formatRatingAllyLabel } from '../../parts/formatRatingAllyLabel';
import { RatingStarsV2 } from '../../parts/RatingStarsV2';
import { FEEDBACK, TIP_AND_RATING } from '../../parts/receiptTestIds';
import { useShopperName } from '../../useShopperName';

/** The shopper's stars, which lead to the rating while one can be given. */
export function OrderRatingPreview({
  order,
  style,
}: {
  order: OrderRecord;
  style?: StyleProp<ViewStyle>;
}) {
  const rating = order.shopper_rating?.rating || order.rating?.rating || 0;
  const isOpen = canRate(order);
  const { name } = useShopperName(order.driver?.id, order.driver?.name);
  const rate = useOneShot(() =>
    NavigationService.navigate('OrderRating', { orderId: order.id, fromOrderReceipt: true }),
  );
  const row = {
    testID: format(FEEDBACK.FEEDBACK_ORDER_SHOPPER_RATING_SECTION, rating),
    'aria-label': formatRatingAllyLabel(rating, order.driver?.name && name),
    style: [cls('pv3'), style],
  };
  const stars = (
    <View testID={TIP_AND_RATING.DRIVER_RATING_PREVIEW} style={cls('flx-row aic jcsb')}>
      <RatingStarsV2
        isPreview
        rating={rating}
        size={24}
        importantForAccessibility="no-hide-descendants"
      />
      {isOpen && <Icon name={ICONS.CHEVRON_RIGHT} size={24} color="GREY_9" />}
    </View>
  );
  return isOpen ? (
    <Touchable {...row} onPress={rate}>
      {stars}
    </Touchable>
  ) : (
    <View {...row} accessible role="img">
      {stars}
    </View>
  );
}
