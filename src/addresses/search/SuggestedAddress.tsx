import { View } from 'react-native';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { NewAddress } from '../CustomerAddress';

interface SuggestedAddressProps {
  suggestion: NewAddress;
  onReviewAddress: (address: NewAddress) => void;
}

export function SuggestedAddress({ suggestion, onReviewAddress }: SuggestedAddressProps) {
  const { street1, city, state, zip_code } = suggestion;
  return (
    <TouchableBackgroundOverlay
      style={[cls('flx-row aic pv2 bb b--GREY_1'), { minHeight: 64 }]}
      onPress={useOneShot(() => onReviewAddress(suggestion))}
    >
      <View style={cls('flx-i')}>
        <Text style={cls('f_b1 GREY_9')}>{street1}</Text>
        <Text style={cls('f_b2 GREY_6')}>{`${city}, ${state} ${zip_code}`}</Text>
      </View>
      <Icon name={ICONS.MAP_MARKER} size={24} color="GREY_6" />
    </TouchableBackgroundOverlay>
  );
}
