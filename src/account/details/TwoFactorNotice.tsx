import { MessageBox } from '../../components/feedback/MessageBox';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';

/** Says why the e-mail address is fixed, and leads to where that is changed. */
export const TwoFactorNotice = () => (
  <MessageBox
    accessibilityLabel={`${TEXT.ACCOUNT_DETAILS_TWO_FACTOR_AUTH_MESSAGE.trim()} ${TEXT.ACCOUNT_DETAILS_TWO_FACTOR_AUTH_MESSAGE_LINK}`}
    onPress={() => NavigationService.navigate('TwoFactorAuth')}
  >
    <Text style={cls('f_b2 GREY_9')}>
      {TEXT.ACCOUNT_DETAILS_TWO_FACTOR_AUTH_MESSAGE}
      <Text style={cls('f_c2 underline')}>{TEXT.ACCOUNT_DETAILS_TWO_FACTOR_AUTH_MESSAGE_LINK}</Text>
    </Text>
  </MessageBox>
);
