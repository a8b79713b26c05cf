import { LinearGradient } from 'expo-linear-gradient';
import { Touchable } from '../../components/buttons/Touchable';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { announce } from '../../platform/accessibility';
import { format } from '../../text/format';
import { SEARCH_A11Y } from '../../text/SEARCH_A11Y';

interface SectionTitleProps {
  title: string;
  /** The section is open. */
  toggleState: boolean;
  onPress: () => void;
}

/** Opens and closes its section. The rows fade as they scroll under it. */
export const SectionTitle = ({ title, toggleState: isOpen, onPress }: SectionTitleProps) => (
  <LinearGradient colors={[COLORS.WHITE, COLORS.TRANSPARENT]} locations={[0.8, 1]}>
    <Touchable
      aria-label={format(SEARCH_A11Y.SHOW_HIDE_SECTION_TITLE, isOpen ? 'hide' : 'show', title)}
      aria-expanded={isOpen}
      style={[cls('flx-row aic jcsb mh2 mv1 ph2 br2'), { minHeight: 44 }]}
      onPress={() => {
        onPress();
        announce(format(SEARCH_A11Y.ANNOUNCE_HIDE_SECTION, title, isOpen ? 'hidden' : 'shown'));
      }}
    >
      <Text style={cls('f_c1 GREY_6')}>{title}</Text>
      <Icon name={isOpen ? ICONS.CHEVRON_UP : ICONS.CHEVRON_DOWN} size={24} color="GREY_6" />
    </Touchable>
  </LinearGradient>
);
