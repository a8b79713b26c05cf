import { ActivityIndicator } from 'react-native';
import { useSelector } from 'react-redux';
import { TouchableBackgroundOverlay } from '../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../components/hooks/useOneShot';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { COLORS } from '../components/theme/colors';
import { getIsSavingCard } from './paymentMethodsSelectors';

/** The last row of a list of cards. It waits for the card that is being saved. */
export function AddCardRow({ text, onPress }: { text: string; onPress: () => void }) {
  const isSaving = useSelector(getIsSavingCard);
  return (
    <TouchableBackgroundOverlay
      style={[cls('flx-row aic jcsb gutter'), { minHeight: 72 }]}
      disabled={isSaving}
      aria-busy={isSaving}
      onPress={useOneShot(() => onPress())}
    >
      <Text style={cls('f_c1 TEAL')}>{text}</Text>
      {isSaving ? (
        <ActivityIndicator color={COLORS.TEAL} />
      ) : (
        <Icon name={ICONS.PLUS_CIRCLE} size={24} color="TEAL" />
      )}
    </TouchableBackgroundOverlay>
  );
}
