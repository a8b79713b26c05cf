import { TouchableBackgroundOverlay } from '../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../components/hooks/useOneShot';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';

/** The last row of a list of cards. */
export const AddCardRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableBackgroundOverlay
    style={[cls('flx-row aic jcsb gutter'), { minHeight: 72 }]}
    onPress={useOneShot(() => onPress())}
  >
    <Text style={cls('f_c1 TEAL')}>{text}</Text>
    <Icon name={ICONS.PLUS_CIRCLE} size={24} color="TEAL" />
  </TouchableBackgroundOverlay>
);
