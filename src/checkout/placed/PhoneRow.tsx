import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { formatPhoneNumber } from '../../text/formatPhoneNumber';
import { TEXT } from '../../text/TEXT';
import { getPhone } from '../../user/userSelectors';

/** No wider than the button below it. */
const SIZE = { minHeight: 44, maxWidth: 500 };

/** The number that the shopper will text, and the way to change it. */
export function PhoneRow() {
  const shown = formatPhoneNumber(useSelector(getPhone));
  const change = useOneShot(() => NavigationService.push('OrderChangePhone'));
  return (
    <Touchable
      accessibilityLabel={`${TEXT.PHONE_LABEL} ${shown ?? ''}`.trim()}
      onPress={change}
      style={[cls('flx-row aic jcsb asc wp100 mb3'), SIZE]}
    >
      <View style={cls('flx-i')}>
        <Text allowFontScaling={false} style={cls('f_b2 GREY_8')}>
          {TEXT.PHONE_LABEL}
        </Text>
        {shown && (
          <Text allowFontScaling={false} style={cls('f_b1 GREY_9')}>
            {shown}
          </Text>
        )}
      </View>
      <Icon name={ICONS.CHEVRON_RIGHT} size={24} color="TEAL" />
    </Touchable>
  );
}
