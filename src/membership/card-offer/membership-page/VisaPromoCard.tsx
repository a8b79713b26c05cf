import { View, type ViewProps } from 'react-native';
import { Touchable } from '../../../components/buttons/Touchable';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { TEXT } from '../../../text/TEXT';
import { VisaFannedCards } from '../VisaFannedCards';

export const VisaPromoCard = ({
  style,
  onPress,
}: Pick<ViewProps, 'style'> & { onPress: () => void }) => (
  <Touchable onPress={onPress} style={[cls('flx-row aic pa3 br2 bg-SECONDARY'), style]}>
    <View style={[cls('aic jcc mr3 br2 bg-WHITE'), { width: 77, height: 77 }]}>
      <VisaFannedCards style={{ transform: [{ scale: 0.85 }] }} />
    </View>
    <View style={cls('flx-i')}>
      <Text style={cls('mb1 f_b2 WHITE')}>{TEXT.SAVE_WITH_VISA}</Text>
      <Text style={cls('f_c2 WHITE')}>{TEXT.SEE_IF_YOU_QUALIFY}</Text>
    </View>
  </Touchable>
);
