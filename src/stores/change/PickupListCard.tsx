import { ActivityIndicator, View } from 'react-native';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';
import { TEXT } from '../../text/TEXT';
import type { PickupLocation } from '../AvailableStores';
import { getAddressParts } from '../getAddressParts';

interface PickupListCardProps {
  location: PickupLocation;
  isActive: boolean;
  /** The customer is on their way to this place. */
  isBusy: boolean;
  onPress: (location: PickupLocation) => void;
}

export function PickupListCard({ location, isActive, isBusy, onPress }: PickupListCardProps) {
  const { street1, city, state, zip_code } = getAddressParts(location.address);
  const { distance_amount, distance_unit } = location;
  const hasDistance = Boolean((distance_amount || distance_amount === 0) && distance_unit);
  return (
    <TouchableBackgroundOverlay
      selected={isActive}
      aria-busy={isBusy}
      onPress={() => onPress(location)}
      style={[cls('flx-row aic gutter-h'), PICKUP_ROW]}
    >
      <View style={cls('flx-i pr3')}>
        <Text numberOfLines={1} style={cls('f_c1 GREY_9')}>
          {street1}
        </Text>
        <Text numberOfLines={1} style={cls('f_b2 GREY_9')}>
          {city}
        </Text>
        <Text numberOfLines={1} style={cls('f_b2 GREY_9')}>{`${state}, ${zip_code}`}</Text>
      </View>
      <View style={cls('aife')}>
        {hasDistance && (
          <View style={cls('flx-row aic mb1')}>
            <Icon name={ICONS.MAP_MARKER} color="GREY_6" />
            <Text style={cls('f_b3 GREY_6 ml1')}>{`${distance_amount} ${distance_unit}`}</Text>
          </View>
        )}
        <View style={cls('br2 ovh')}>
          <Image url={location.circular_image_url} style={PICKUP_LOGO} />
          {isActive && (
            <View style={[cls('absolute-fill jcc aic'), DARK]}>
              <Icon name={ICONS.CHECK} size={40} color="WHITE" />
            </View>
          )}
        </View>
        <View style={[cls('jcc mt1'), BELOW_LOGO]}>
          {isBusy && <ActivityIndicator color={COLORS.TEAL} />}
          {!isBusy && !isActive && (
            <Text style={cls('f_bt2 TEAL tc')}>{TEXT.VIEW_CHOOSE_STORE_PICKUP_SELECT}</Text>
          )}
        </View>
      </View>
    </TouchableBackgroundOverlay>
  );
}

export const PICKUP_ROW = { height: 130 };
export const PICKUP_LOGO = { width: 56, height: 56 };
const DARK = { backgroundColor: applyOpacity(COLORS.BLACK, 40) };
const BELOW_LOGO = { width: PICKUP_LOGO.width, height: 20 };
