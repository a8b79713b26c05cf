import type { Ref } from 'react';
import { View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { isCustomerAddress } from '../../addresses/isCustomerAddress';
import { useCurrentAddress } from '../../addresses/useCurrentAddress';
import { useSetDefaultAccessibilityFocusRef } from '../../components/accessibility/useSetDefaultAccessibilityFocusRef';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { BlendingIcon, type ColorBlend } from '../../components/icons/BlendingIcon';
import { ICONS } from '../../components/icons/ICONS';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { NavigationService } from '../../navigation/NavigationService';
import { getPickUpStoreLocationAddress } from '../../stores/getPickUpStoreLocationAddress';
import { useAvailableStoresQuery } from '../../stores/useAvailableStoresQuery';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { TEXT } from '../../text/TEXT';

const AnimatedText = Animated.createAnimatedComponent(Text);

/** Says where the customer shops and where the order goes, and leads to the choice of both. */
export function StoreButton({ color, pictureRef }: { color: ColorBlend; pictureRef: Ref<View> }) {
  const { store, isPickup } = useGroceryStore();
  const address = useCurrentAddress();
  const { data: available } = useAvailableStoresQuery(isPickup ? address.id : undefined);
  const place = isPickup
    ? getPickUpStoreLocationAddress(available?.pickup_locations, address, true)
    : (address.street1 ?? '');
  const [shownWay, spokenWay] = isPickup
    ? [TEXT.VIEW_HEADER_PICKUP_FROM, TEXT.VIEW_CHECKOUT_ADDRESS_LABEL_PICKUP]
    : [TEXT.VIEW_HEADER_DELIVERY_TO, TEXT.VIEW_CHOOSE_STORE_DELIVERING_TO];
  const open = useOneShot(() =>
    NavigationService.navigate('ChangeStore', isCustomerAddress(address) ? { address } : {}),
  );
  const { from, to, share } = color;
  const ink = useAnimatedStyle(() => ({
    color: interpolateColor(share.get(), [0, 1], [COLORS[from], COLORS[to]]),
  }));
  return (
    <View style={cls('flx-i aifs')}>
      <Touchable
        ref={useSetDefaultAccessibilityFocusRef()}
        aria-label={`${TEXT.SELECTED_STORE}: ${store.name}. ${place && `${spokenWay}: ${place}. `}Change store or address.`}
        onPress={open}
        style={cls('flx-row aic max-wp100 mv1 pr1 br3')}
      >
        <View ref={pictureRef} collapsable={false} style={cls('ba b--WHITE bg-WHITE br5 ovh')}>
          <Image url={store.circularImageUrl} style={{ width: 48, height: 48 }} />
        </View>
        <View style={[cls('ml2 pl1'), SHRINKS]}>
          <View style={cls('flx-row aic')}>
            <AnimatedText numberOfLines={2} style={[cls('mr1 f_t2'), SHRINKS, ink]}>
              {store.name}
            </AnimatedText>
            <BlendingIcon name={ICONS.CHEVRON_RIGHT} color={color} />
          </View>
          {/* Keeps its room while the addresses load. */}
          <AnimatedText numberOfLines={1} style={[cls('f_b2'), { minHeight: 22 }, ink]}>
            {place && shownWay + place}
          </AnimatedText>
        </View>
      </Touchable>
    </View>
  );
}

const SHRINKS = { flexShrink: 1 };
