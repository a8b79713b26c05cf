import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCurrentAddress } from '../../addresses/useCurrentAddress';
import { HeaderCartButton } from '../../cart/HeaderCartButton';
import { openNewSearch } from '../../catalog/openSearch';
import { SearchBar } from '../../catalog/SearchBar';
import { Heading } from '../../components/text/Heading';
import { Icon } from '../../components/icons/Icon';
import { IconButton } from '../../components/buttons/IconButton';
import { ICONS } from '../../components/icons/ICONS';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { NavigationService } from '../../navigation/NavigationService';
import { getAddressParts } from '../../stores/getAddressParts';
import { useAvailableStoresQuery } from '../../stores/useAvailableStoresQuery';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** Says where the customer shops, and leads to another store and to the account. */
export const HomeHeader = () => (
  <View style={[cls('gutter-h pb2 bb b--GREY_1'), { paddingTop: useSafeAreaInsets().top }]}>
    <View style={cls('flx-row aic jcsb pv3')}>
      <Heading level={1}>Home</Heading>
      <View style={cls('flx-row aic')}>
        <IconButton
          iconName={ICONS.ACCOUNT}
          accessibilityLabel="Account"
          onPress={useOneShot(() => NavigationService.gatedNavigate('Account'))}
        />
        <HeaderCartButton style={cls('pr2 pl4')} />
      </View>
    </View>
    <StoreButton />
    <SearchButton />
  </View>
);

const SearchButton = () => (
  <SearchBar
    asButton
    placeholder={format(TEXT.SEARCH, useGroceryStore().store.name ?? '')}
    style={cls('mv2')}
    onPress={() => openNewSearch(true)}
  />
);

function StoreButton() {
  const { store, isPickup } = useGroceryStore();
  const currentAddress = useCurrentAddress();
  const { data } = useAvailableStoresQuery(isPickup ? currentAddress.id : undefined);
  const location = data?.pickup_locations?.find(
    ({ store_location_id }) => store_location_id === store.store_location_id,
  );
  const street = isPickup ? getAddressParts(location?.address).street1 : currentAddress.street1;
  const way = isPickup
    ? TEXT.VIEW_CHECKOUT_ADDRESS_LABEL_PICKUP
    : TEXT.VIEW_CHOOSE_STORE_DELIVERING_TO;
  const place = `${way}: ${street ?? ''}`;
  return (
    <Touchable
      accessibilityLabel={`Selected store: ${store.name}. ${place}. Change store or address.`}
      onPress={useOneShot(() => NavigationService.navigate('ChangeStore'))}
      style={[cls('flx-row aic'), { minHeight: 56 }]}
    >
      <Image url={store.circularImageUrl} style={LOGO} />
      <View style={cls('flx-i ph3')}>
        <View style={cls('flx-row aic')}>
          <Text numberOfLines={2} style={[cls('f_c1 GREY_9 mr1'), { flexShrink: 1 }]}>
            {store.name}
          </Text>
          <Icon name={ICONS.CHEVRON_RIGHT} />
        </View>
        <Text numberOfLines={1} style={cls('f_b2 GREY_6')}>
          {street && place}
        </Text>
      </View>
    </Touchable>
  );
}
const LOGO = { width: 48, height: 48, borderRadius: 24 };
