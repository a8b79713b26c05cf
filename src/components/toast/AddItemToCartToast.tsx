import { View } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import type { Color } from '../theme/colors';

interface AddItemToCartToastProps {
  icon: { name: IconName; color: Color; backgroundColor?: Color };
  text: string;
}
export const AddItemToCartToast = ({ icon, text }: AddItemToCartToastProps) => (
  <View style={cls('flx-i flx-row pl3')}>
    <View
      style={[
        cls('jcc aic br3 mr3'),
        ICON_BOX,
        icon.backgroundColor && cls(`bg-${icon.backgroundColor}`),
      ]}
    >
      <Icon name={icon.name} size={24} color={icon.color} />
    </View>
    <Text style={cls('flx-i f_c2 WHITE')}>{text}</Text>
  </View>
);
const ICON_BOX = { width: 20, height: 20 };
