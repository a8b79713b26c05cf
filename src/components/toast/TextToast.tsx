import { View } from 'react-native';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';

export const TextToast = ({ text }: { text: string }) => (
  <View style={cls('flx-i flx-row pl3')}>
    <Text style={cls('flx-i f_c2 WHITE')}>{text}</Text>
  </View>
);
