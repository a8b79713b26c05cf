import { Carousel } from './carousel/Carousel';
import { RegistrationActionSheetOrModal } from './guest-registration/RegistrationActionSheetOrModal';
import { LoginActionSheetOrModal } from './log-in/LoginActionSheetOrModal';
import { LoginOrSignUpActionSheet } from './log-in/LoginOrSignUpActionSheet';
import { NameFormActionSheet } from './registration/NameFormActionSheet';
import { Registration } from './registration/Registration';
import { SignUpActionSheetOrModal } from './sign-up/SignUpActionSheetOrModal';
import { AdvancedSecurity } from './two-factor/AdvancedSecurity';
import { SecurityMethodsActionSheet } from './two-factor/SecurityMethodsActionSheet';
import { TwoFactorAuth } from './two-factor/TwoFactorAuth';
import { VerifyCode } from './two-factor/VerifyCode';
import { Welcome } from './welcome/Welcome';

export const entryScreens = {
  Welcome: () => Welcome,
  Carousel: () => Carousel,
  Registration: () => Registration,
};
export const authSheets = {
  Login: () => LoginActionSheetOrModal,
  SignUp: () => SignUpActionSheetOrModal,
  RegistrationActionSheetOrModal: () => RegistrationActionSheetOrModal,
  WelcomeNameForm: () => NameFormActionSheet,
  LoginOrSignUp: () => LoginOrSignUpActionSheet,
  SecurityMethodsActionSheet: () => SecurityMethodsActionSheet,
};
export const securityScreens = {
  AdvancedSecurity: () => AdvancedSecurity,
  TwoFactorAuth: () => TwoFactorAuth,
  VerifyCode: () => VerifyCode,
};
