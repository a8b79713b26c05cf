import { LoginActionSheetOrModal } from './log-in/LoginActionSheetOrModal';
import { LoginOrSignUpActionSheet } from './log-in/LoginOrSignUpActionSheet';
import { SignUpActionSheetOrModal } from './sign-up/SignUpActionSheetOrModal';
import { Welcome } from './welcome/Welcome';

export const entryScreens = {
  Welcome: () => Welcome,
};
export const authSheets = {
  Login: () => LoginActionSheetOrModal,
  SignUp: () => SignUpActionSheetOrModal,
  LoginOrSignUp: () => LoginOrSignUpActionSheet,
};
