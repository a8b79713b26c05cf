import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { ICONS } from '../icons/ICONS';
import { cls } from '../theme/classes';

/** The mark of one choice among several. */
export function SelectedIndicator({
  selected,
  disabled = false,
  size = 24,
  name = ICONS.RADIO_SELECTED,
  style,
}: {
  selected: boolean;
  disabled?: boolean;
  size?: number;
  name?: IconName;
  style?: StyleProp<ViewStyle>;
}) {
  const icon = selected
    ? { name, color: 'TEAL' as const }
    : { name: ICONS.RADIO_UNSELECTED, color: disabled ? ('GREY_3' as const) : ('GREY_6' as const) };
  return (
    <View testID={selected ? 'selected' : 'unselected'} style={[BOX, style]}>
      <Icon {...icon} size={size} style={cls('asc')} />
    </View>
  );
}
const BOX = { width: 24, height: 24 };
