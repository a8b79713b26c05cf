import { LoginActionSheetOrModal } from './log-in/LoginActionSheetOrModal';
import { LoginOrSignUpActionSheet } from './log-in/LoginOrSignUpActionSheet';
import { NameFormActionSheet } from './registration/NameFormActionSheet';
import { Registration } from './registration/Registration';
import { SignUpActionSheetOrModal } from './sign-up/SignUpActionSheetOrModal';
import { Welcome } from './welcome/Welcome';

export const entryScreens = {
  Welcome: () => Welcome,
  Registration: () => Registration,
};
export const authSheets = {
  Login: () => LoginActionSheetOrModal,
  SignUp: () => SignUpActionSheetOrModal,
  WelcomeNameForm: () => NameFormActionSheet,
  LoginOrSignUp: () => LoginOrSignUpActionSheet,
};
