import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { MessageBox } from '../../components/feedback/MessageBox';
import { Icon } from '../../components/icons/Icon';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { SESSION_TYPES, TWO_FACTOR_AUTH_STATUSES } from '../../config/constants';
import { TEXT } from '../../text/TEXT';
import { useGetAuthPreferences } from '../useGetAuthPreferences';
import { PreferencesFailure } from './PreferencesFailure';

export function AdvancedSecurity() {
  const navigation = useNavigation();
  const { data } = useGetAuthPreferences();
  const isOn = data?.mfa.status === TWO_FACTOR_AUTH_STATUSES.ON;
  const isSSO = data?.session_type === SESSION_TYPES.SSO;
  const status = isOn ? TEXT.ADVANCED_SECURITY_2FA_ON : TEXT.ADVANCED_SECURITY_2FA_OFF;
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.VIEW_ACCOUNT_ADVANCED_SECURITY}
        onDismiss={() => navigation.goBack()}
      />
      <PageScrollView>
        <VerticalDividerLine style={cls('mt3')} />
        <TouchableBackgroundOverlay
          disabled={isSSO}
          style={cls('flx-row aic jcsb gutter')}
          onPress={() => navigation.navigate('TwoFactorAuth')}
        >
          <View style={cls('flx-i')}>
            {/* Not known yet, it keeps its line free: "off" would alarm who has switched it on. */}
            <Text style={[cls('f_c2'), cls(isSSO ? 'GREY_4' : isOn ? 'TEAL' : 'GREY_6')]}>
              {data ? status : ' '}
            </Text>
            <Text style={[cls('f_b1'), cls(isSSO ? 'GREY_4' : 'GREY_9')]}>
              {TEXT.ADVANCED_SECURITY_2FA_TITLE}
            </Text>
          </View>
          <Icon name="chevron_right" size={24} color={isSSO ? 'GREY_4' : 'GREY_9'} />
        </TouchableBackgroundOverlay>
        <VerticalDividerLine />
        <View style={cls('gutter-h')}>
          {isSSO && <MessageBox text={TEXT.ADVANCED_SECURITY_SSO_MESSAGE} style={cls('mt3')} />}
          <PreferencesFailure />
        </View>
      </PageScrollView>
    </Page>
  );
}
