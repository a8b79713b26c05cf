import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';
import { onPressDontSellData, onPressPrivacyPolicy, onPressTermsOfService } from './legalPages';

export const LegalLinks = () => (
  <View style={cls('flx-row jcc aic mt2')}>
    <LegalLink text={TEXT.LEGAL_LINKS_TERMS_OF_SERVICE} onPress={onPressTermsOfService} />
    <Divider />
    <LegalLink text={TEXT.LEGAL_LINKS_PRIVACY_POLICY} onPress={onPressPrivacyPolicy} />
    <Divider />
    <LegalLink text={TEXT.LEGAL_LINKS_DONT_SELL_MY_DATA} onPress={onPressDontSellData} />
  </View>
);

const LegalLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable role="link" aria-label={text} style={[cls('jcc ph2'), LINK]} onPress={onPress}>
    <Text style={cls('f_l GREY_6 tc')}>{text}</Text>
  </Touchable>
);
const Divider = () => <View style={[cls('bg-GREY_3'), { width: 1, height: 22 }]} />;
const LINK = { minHeight: 44, flexShrink: 1 };
