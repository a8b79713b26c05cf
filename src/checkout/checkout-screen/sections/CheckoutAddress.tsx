import { View } from 'react-native';
import { useCurrentAddress } from '../../../addresses/useCurrentAddress';
import { Heading } from '../../../components/text/Heading';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { getStoreOrCurrentAddressDetails } from '../../../stores/getStoreOrCurrentAddressDetails';
import { useAvailableStoresQuery } from '../../../stores/useAvailableStoresQuery';
import { useGroceryStore } from '../../../stores/useGroceryStore';
import { TEXT } from '../../../text/TEXT';

/** Where the order goes, or where it is collected. */
export function CheckoutAddress() {
  const address = useCurrentAddress();
  const { isPickup } = useGroceryStore();
  const { data: stores } = useAvailableStoresQuery(address.id);
  const { addressDetailsObject, addressDetailsString } = getStoreOrCurrentAddressDetails(
    stores?.pickup_locations,
    address,
    isPickup,
  );
  const street2 = !isPickup && address.street2?.trim();

  return (
    <View style={[cls('jcc gutter'), { minHeight: 103 }]}>
      <Heading level={2} style={cls('f_c1 GREY_9')}>
        {isPickup ? TEXT.VIEW_CHECKOUT_ADDRESS_LABEL_PICKUP : TEXT.VIEW_CHECKOUT_ADDRESS_LABEL}
      </Heading>
      <View accessible>
        <Text numberOfLines={1} style={cls('f_b2 GREY_8')}>
          {addressDetailsObject?.street1}
        </Text>
        {!!street2 && <Text style={cls('f_b2 GREY_8')}>{street2}</Text>}
        <Text style={cls('f_b2 GREY_8')}>{addressDetailsString}</Text>
      </View>
    </View>
  );
}
