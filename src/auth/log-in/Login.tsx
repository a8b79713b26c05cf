import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useActionTrace } from '../../analytics/useActionTrace';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { TextButton } from '../../components/buttons/TextButton';
import { EmailInput } from '../../components/inputs/EmailInput';
import type { FieldHandle } from '../../components/inputs/FloatingLabelInput';
import { PasswordInput } from '../../components/inputs/PasswordInput';
import { useFields } from '../../components/inputs/useFields';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { ACTION_TRACING } from '../../config/constants';
import { LINKS } from '../../config/links';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { useIsStillOpen } from '../../navigation/useIsStillOpen';
import { dismissKeyboard } from '../../platform/keyboard';
import { useAndroidSoftInputOnNavigation } from '../../platform/softInput';
import { store } from '../../state/store';
import { TEXT } from '../../text/TEXT';
import { abandonLogin } from '../../user/authenticationActions';
import { login } from '../../user/userActions';
import { isLoggingIn } from '../../user/userSelectors';
import { OrSectionBreak } from '../sign-in/OrSectionBreak';
import { OtherWay } from '../sign-in/OtherWay';
import { reopenAfterFailure } from '../sign-in/reopenAfterFailure';
import { SheetColumn } from '../sign-in/SheetColumn';
import { SSOButtons } from '../sign-in/SSOButtons';
import { sendFirstCode } from '../two-factor/sendFirstCode';

interface LoginProps {
  /** Closes the sheet around the form. */
  goBack: () => Promise<void>;
  /** A failure stands above the fields, which a low window may have scrolled past. */
  showTop: () => void;
  /** Where a guest came from who registers, to go back there. */
  params?: Routes['Login'];
}

export function Login({ goBack, showTop, params = {} }: LoginProps) {
  const passwordField = useRef<FieldHandle>(null);
  const { values, areValid, field } = useFields({ email: params.email ?? '', password: '' });
  const [failure, setFailure] = useState('');
  const isBusy = useSelector(isLoggingIn);
  const isStillOpen = useIsStillOpen();
  useAndroidSoftInputOnNavigation();
  useComponentTrace('LoginActionSheetOrModal');
  useActionTrace(ACTION_TRACING.USER_LOGIN_ACTION, {
    startCondition: isBusy,
    stopCondition: !isBusy,
  });

  const fail = (reason: string) => {
    setFailure(reason);
    showTop();
  };
  const submit = () => {
    if (!areValid || isBusy) return;
    dismissKeyboard();
    store.dispatch(login({ ...values, onSuccess: leave, onFailure: fail }));
  };
  async function leave(needsCode?: true) {
    const channels = needsCode && (await sendFirstCode());
    // Whoever has closed the sheet meanwhile gives up, as on the screen for the code.
    if (needsCode && !isStillOpen()) store.dispatch(abandonLogin());
    else if (needsCode && !channels) fail(TEXT.SSO_ERROR_BODY);
    else {
      await goBack();
      if (channels) NavigationService.push('VerifyCode', { isFromLogin: true, channels });
    }
  }

  const goToLogin = () => NavigationService.push('Login', params);
  const onFailure = reopenAfterFailure(goToLogin);
  const afterSheet = async (choice: () => void) => {
    await goBack();
    choice();
  };
  return (
    // A tablet's card has a limit, and the last row is to stay in sight below a failure.
    <SheetColumn style={{ gap: isTablet ? 8 : 12 }}>
      <View role="form">
        {failure !== '' && (
          <Text role="alert" style={cls('f_b2 RED mb2')}>
            {failure}
          </Text>
        )}
        <EmailInput
          {...field('email')}
          placeholder={TEXT.VIEW_LOGIN_EMAIL_INPUT_LABEL}
          isRequiredValidatorMessage={TEXT.VIEW_LOGIN_EMAIL_INPUT_INVALID_IS_REQUIRED}
          emailValidatorMessage={TEXT.VIEW_LOGIN_EMAIL_INPUT_INVALID_EMAIL}
          autoComplete="username"
          returnKeyType="next"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <PasswordInput
          ref={passwordField}
          {...field('password')}
          placeholder={TEXT.VIEW_LOGIN_PASSWORD_INPUT_LABEL}
          isRequiredValidatorMessage={TEXT.VIEW_LOGIN_PASSWORD_INPUT_INVALID_IS_REQUIRED}
          minLengthValidatorMessage={TEXT.VIEW_LOGIN_PASSWORD_INPUT_INVALID_MIN_LENGTH}
          returnKeyType="done"
          onSubmitEditing={submit}
        />
        <TextButton
          role="link"
          text={TEXT.VIEW_LOGIN_FORGOT_PASSWORD_BUTTON}
          style={cls('asfe mb3')}
          onPress={() => void afterSheet(openPasswordReset)}
        />
        <PrimaryButton
          text={TEXT.VIEW_LOGIN_SUBMIT_BUTTON}
          disabled={!areValid}
          isInProgress={isBusy}
          onPress={submit}
        />
      </View>
      <OrSectionBreak />
      <SSOButtons
        onPress={(continueWith) =>
          void afterSheet(() => store.dispatch(continueWith({ onFailure, goToLogin })))
        }
      />
      <OtherWay
        question={TEXT.VIEW_LOGIN_NO_ACCOUNT}
        answer={TEXT.VIEW_LOGIN_GO_TO_SIGN_UP_BUTTON}
        onPress={() => void afterSheet(() => goToSignUp(params))}
      />
    </SheetColumn>
  );
}

const openPasswordReset = () =>
  NavigationService.push('LarkoWebView', { sourceURL: LINKS.PASSWORD_RESET_LINK });

function goToSignUp({ isFromRegistration, ...registration }: NonNullable<Routes['Login']>) {
  if (isFromRegistration) NavigationService.push('RegistrationActionSheetOrModal', registration);
  else NavigationService.push('SignUp');
}
