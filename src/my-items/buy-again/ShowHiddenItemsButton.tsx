import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

export function ShowHiddenItemsButton({
  isExpanded,
  onPress,
}: {
  isExpanded: boolean;
  onPress: () => void;
}) {
  const verb = isExpanded ? TEXT.BUY_AGAIN_HIDE_REMOVED : TEXT.BUY_AGAIN_SHOW_REMOVED;
  return (
    <View style={cls('mh3')}>
      <VerticalDividerLine />
      <Touchable
        aria-expanded={isExpanded}
        style={cls('flx-row aic jcsb pv3 br2')}
        onPress={onPress}
      >
        <Text style={cls('f_bt1 TEAL')}>{format(TEXT.SHOW_HIDE_REMOVED_ITEMS_BUTTON, verb)}</Text>
        <Icon name={isExpanded ? ICONS.CHEVRON_DOWN : ICONS.CHEVRON_UP} size={24} color="TEAL" />
      </Touchable>
    </View>
  );
}
