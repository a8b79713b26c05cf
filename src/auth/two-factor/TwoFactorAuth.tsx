import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Analytics } from '../../analytics/Analytics';
import { MODAL_EVENTS, TWO_FACTOR_VALUES } from '../../analytics/vocabulary';
import { WithAnalyticsEvent } from '../../analytics/WithAnalyticsEvent';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { TextButton } from '../../components/buttons/TextButton';
import { useMount } from '../../components/hooks/useMount';
import { FloatingLabelInput } from '../../components/inputs/FloatingLabelInput';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooter } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TWO_FACTOR_AUTH_STATUSES } from '../../config/constants';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { explainFailure } from '../../net/explainFailure';
import { store } from '../../state/store';
import { TEXT } from '../../text/TEXT';
import { refreshUser } from '../../user/userActions';
import { getEmail } from '../../user/userSelectors';
import { getPendingChannel } from '../AuthPreferences';
import { useGetAuthPreferences } from '../useGetAuthPreferences';
import { useSendCode } from './codes';
import { PreferencesFailure } from './PreferencesFailure';
import { useDisableTwoFactorAuth, useEnableTwoFactorAuth } from './useTwoFactorAuth';

const TrackedButton = WithAnalyticsEvent(PrimaryButton, MODAL_EVENTS.MODAL_BUTTON_CLICKED);

/** Switches the second factor on, which takes a code, or off. */
export function TwoFactorAuth() {
  const navigation = useNavigation();
  useMount(() => void store.dispatch(refreshUser())); // codes go to the address of now
  const email = useSelector(getEmail);
  const { data } = useGetAuthPreferences();
  const disabling = useDisableTwoFactorAuth();
  // Once switched off, the screen keeps its look until it has gone.
  const isOn = data?.mfa.status === TWO_FACTOR_AUTH_STATUSES.ON || disabling.isSuccess;
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.ADVANCED_SECURITY_2FA_TITLE}
        onDismiss={() => navigation.goBack()}
      />
      <PageScrollView>
        <View style={cls('gutter-h')}>
          <Text style={cls('f_b1 GREY_9 mv3')}>
            {isOn ? TEXT.TWO_FACTOR_AUTH_TURN_OFF_TEXT : TEXT.TWO_FACTOR_AUTH_TEXT}
          </Text>
          <FloatingLabelInput
            editable={false}
            value={email}
            placeholder={TEXT.TWO_FACTOR_AUTH_EMAIL_PLACEHOLDER}
          />
          {!isOn && (
            <TextButton
              text={TEXT.TWO_FACTOR_AUTH_CHANGE_EMAIL}
              style={cls('asfs mt3')}
              onPress={() => navigation.navigate('AccountDetails')}
            />
          )}
          <PreferencesFailure />
        </View>
      </PageScrollView>
      <PageFooter>
        <Analytics
          content={TWO_FACTOR_VALUES.TWO_FACTOR_AUTHENTICATION}
          location={TWO_FACTOR_VALUES.TWO_FACTOR_AUTHENTICATION}
        >
          {isOn ? <TurnOff disabling={disabling} /> : <SendCode />}
        </Analytics>
      </PageFooter>
    </Page>
  );
}

function SendCode() {
  const navigation = useNavigation();
  const email = useSelector(getEmail);
  const { data, isLoading } = useGetAuthPreferences();
  const sending = useSendCode();
  const enabling = useEnableTwoFactorAuth();
  const pending = data && getPendingChannel(data.mfa, email);
  const openCode = () => {
    if (navigation.isFocused()) navigation.navigate('VerifyCode');
  };
  const send = () => {
    const request = pending ? sending.mutateAsync(pending.id) : enabling.mutateAsync();
    void request.then(openCode, explainFailure);
  };
  return (
    <TrackedButton
      text={TEXT.TWO_FACTOR_AUTH_SEND_CODE}
      disabled={!data}
      isInProgress={isLoading || sending.isPending || enabling.isPending}
      analytics={{ message_name: TWO_FACTOR_VALUES.SEND_CODE }}
      onPress={send}
    />
  );
}

function TurnOff({ disabling }: { disabling: ReturnType<typeof useDisableTwoFactorAuth> }) {
  const navigation = useNavigation();
  const leave = useRemoveRoute();
  return (
    <>
      <TrackedButton
        text={TEXT.TWO_FACTOR_AUTH_TURN_OFF_BUTTON}
        isInProgress={disabling.isPending || disabling.isSuccess}
        analytics={{
          message_name: TWO_FACTOR_VALUES.TURN_OFF_AUTHENTICATION,
          content: TWO_FACTOR_VALUES.AUTHENTICATION_CODE_ENTER,
        }}
        onPress={() => void disabling.mutateAsync().then(leave, explainFailure)}
      />
      <PrimaryButton
        text={TEXT.TWO_FACTOR_AUTH_CANCEL_BUTTON}
        type={BUTTON_VARIANTS.SECONDARY}
        style={cls('mt3')}
        onPress={() => navigation.goBack()}
      />
    </>
  );
}
