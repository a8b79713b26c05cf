import { WithAnalyticsEvent } from '../../analytics/WithAnalyticsEvent';
import { TEXT } from '../../text/TEXT';
import {
  continueWithApple,
  continueWithFacebook,
  continueWithGoogle,
  type SSOProvider,
} from '../ssoActions';
import { SSOButton } from './SSOButton';
import { useAppleAuthenticationIsAvailable } from './useAppleAuthenticationIsAvailable';

const TrackedSSOButton = WithAnalyticsEvent(SSOButton, 'Action Sheet Button Clicked');

const PROVIDERS = {
  apple: {
    continueWith: continueWithApple,
    look: {
      image: 'apple-logo',
      color: 'BLACK',
      accessibilityLabel: TEXT.SSO_APPLE_ARIA_LABEL,
    },
    signIn: TEXT.SSO_APPLE_SIGN_IN,
    signUp: TEXT.SSO_APPLE_SIGN_UP,
    content: 'cont_apple',
  },
  facebook: {
    continueWith: continueWithFacebook,
    look: {
      image: 'facebook-logo',
      color: 'FACEBOOK',
      accessibilityLabel: TEXT.SSO_FACEBOOK_ARIA_LABEL,
    },
    signIn: TEXT.SSO_FACEBOOK_SIGN_IN,
    signUp: TEXT.SSO_FACEBOOK_SIGNUP,
    content: 'cont_fb',
  },
  gplus: {
    continueWith: continueWithGoogle,
    look: {
      image: 'google-logo',
      color: 'GOOGLE',
      accessibilityLabel: TEXT.SSO_GOOGLE_ARIA_LABEL,
    },
    signIn: TEXT.SSO_GOOGLE_SIGN_IN,
    signUp: TEXT.SSO_GOOGLE_SIGNUP,
    content: 'cont_google',
  },
} as const;

interface SSOButtonsProps {
  /** Says "sign up", and tracks each press with what is declared around the buttons. */
  isSignUp?: boolean;
  order?: SSOProvider[];
  onPress: (continueWith: typeof continueWithApple) => void;
}

/** The accounts elsewhere that one can use here. */
export function SSOButtons({
  isSignUp = false,
  order = ['apple', 'facebook', 'gplus'],
  onPress,
}: SSOButtonsProps) {
  const hasApple = useAppleAuthenticationIsAvailable();
  return order
    .filter((provider) => provider !== 'apple' || hasApple)
    .map((provider) => {
      const { continueWith, look, signIn, signUp, content } = PROVIDERS[provider];
      const press = () => onPress(continueWith);
      return isSignUp ? (
        <TrackedSSOButton
          key={provider}
          {...look}
          text={signUp}
          analytics={{ content }}
          onPress={press}
        />
      ) : (
        <SSOButton key={provider} {...look} text={signIn} onPress={press} />
      );
    });
}
