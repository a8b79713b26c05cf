import { View } from 'react-native';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Image } from '../../components/pictures/Image';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import emptyDeals from '../../images/empty-deals.png';
import { TEXT } from '../../text/TEXT';

/** `onShowAll` leaves the category that was chosen. */
export const NoCoupons = ({ onShowAll }: { onShowAll?: () => void }) => (
  <View style={cls('aic gutter mt4')}>
    <Image source={emptyDeals} style={{ width: 140, height: 140 }} />
    <Heading level={2} style={cls('f_ft1 tc mt3')}>
      {TEXT.NO_COUPONS_AVAILABLE}
    </Heading>
    <Text style={cls('f_b1 GREY_9 tc mb4')}>{TEXT.COUPONS_EMPTY_STATE_SUBTEXT}</Text>
    {onShowAll && <PrimaryButton text={TEXT.GO_BACK_TO_ALL_COUPONS} onPress={onShowAll} />}
  </View>
);
