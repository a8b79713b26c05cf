import { ActivityIndicator, View } from 'react-native';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { DeliveryStore } from '../AvailableStores';
import { showsDescriptions } from './showsDescriptions';

const SPOKEN = {
  ACTIVE_STORE: '${0}, active.',
  CHANGE_STORE: 'Double tap to change to ${0}.',
};
interface DeliveryListCardProps {
  store: DeliveryStore;
  isActive: boolean;
  /** The customer is on their way to this store. */
  isBusy: boolean;
  onPress: (store: DeliveryStore) => void;
}

export const DeliveryListCard = ({ store, isActive, isBusy, onPress }: DeliveryListCardProps) => (
  <TouchableBackgroundOverlay
    accessibilityLabel={format(isActive ? SPOKEN.ACTIVE_STORE : SPOKEN.CHANGE_STORE, store.name)}
    aria-busy={isBusy}
    onPress={() => onPress(store)}
    style={[cls('flx-row aic gutter-h pv3'), ROW]}
  >
    <View>
      <Image url={store.circular_image} style={LOGO} />
      {isActive && <ActiveBadge />}
    </View>
    <View style={cls('flx-i ph3')}>
      {store.recently_launched && <Text style={cls('f_c3 TEAL')}>{TEXT.NEW}</Text>}
      <Text style={cls('f_c1 GREY_9')}>{store.name}</Text>
      {showsDescriptions() && <Text style={cls('f_b2 GREY_6')}>{store.description}</Text>}
    </View>
    {isBusy ? (
      <ActivityIndicator color={COLORS.TEAL} />
    ) : (
      <Icon name={ICONS.CHEVRON_RIGHT} size={24} color="GREY_6" />
    )}
  </TouchableBackgroundOverlay>
);

const ActiveBadge = () => (
  <View style={[cls('absolute jcc aic bg-TEAL b2 b--WHITE'), BADGE]}>
    <Icon name={ICONS.CHECK} size={12} color="WHITE" />
  </View>
);

export const ROW = { minHeight: 96 };
export const LOGO = { width: 56, height: 56, borderRadius: 28 };
const BADGE = { right: -4, bottom: -4, width: 24, height: 24, borderRadius: 12 };
