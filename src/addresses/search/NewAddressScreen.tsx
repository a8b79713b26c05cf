import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { TextButton } from '../../components/buttons/TextButton';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { animateNextLayout } from '../../components/layout/animateNextLayout';
import { Page } from '../../components/page/Page';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import type { NewAddress } from '../CustomerAddress';
import { AddressSearchBar } from './AddressSearchBar';
import { CurrentLocation } from './CurrentLocation';
import { FADE } from './FADE';
import { NewAddressHeader } from './NewAddressHeader';
import { SuggestedAddresses } from './SuggestedAddresses';

/** Finds an address by typing or by position, or leaves it to the form that follows. The form saves it. */
export function NewAddressScreen() {
  useComponentTrace('NewAddress');
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'AuthNewAddress'>>();
  const [text, setText] = useState('');
  const [isLocationOpen, setIsLocationOpen] = useState(false);
  const place = useRef<View>(null);

  const review = (address?: NewAddress) =>
    navigation.navigate(params?.isAuthFlow ? 'AuthEditAddress' : 'EditAddress', { address });
  const openLocation = () => {
    animateNextLayout(place.current, FADE);
    setIsLocationOpen(true);
  };
  return (
    <Page>
      <NewAddressHeader />
      <PageKeyboardAwareScrollView>
        <View style={cls('gutter-h')}>
          <AddressSearchBar value={text} onChangeText={setText} />
          <SuggestedAddresses searchAddress={text} onReviewAddress={review} />
          <View ref={place} style={cls('mt3 mb4')}>
            {isLocationOpen ? (
              <CurrentLocation onReviewAddress={review} />
            ) : (
              <TextButton
                text={TEXT.ADDRESS_LOCATOR_BUTTON}
                iconName={ICONS.LOCATION_ARROW_SOLID}
                style={[cls('asfs'), { minHeight: 44 }]}
                onPress={openLocation}
              />
            )}
          </View>
          <Reasons />
        </View>
      </PageKeyboardAwareScrollView>
    </Page>
  );
}

const REASONS = [
  [ICONS.GROCERIES, TEXT.ADDRESS_LOCATOR_REASONS_1],
  [ICONS.HISTORY, TEXT.ADDRESS_LOCATOR_REASONS_2],
  [ICONS.SALE, TEXT.ADDRESS_LOCATOR_REASONS_3],
] as const;
const Reasons = () => (
  <View>
    <Text style={cls('f_c2 GREY_9 mb2')}>{TEXT.ADDRESS_LOCATOR_SHARE}</Text>
    {REASONS.map(([icon, reason]) => (
      <View key={icon} style={cls('flx-row aic mb2')}>
        <Icon name={icon} color="GREY_6" />
        <Text style={cls('f_b2 GREY_6')}>{reason}</Text>
      </View>
    ))}
  </View>
);
