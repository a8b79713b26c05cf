/*
 * Presets a `FloatingLabelInput` for e-mail addresses, with the messages left to the caller. The
 * caller's props are spread first, so the presets, `validators` and `testID` among them, win over
 * them. `IsRequired` stands before `Email` because the first failure is the one shown: an empty
 * field is called missing, not malformed.
 */
import { MAX_CHARS } from '../../config/constants';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { emailMaskType } from './masks';
import { Email, IsRequired } from './validators';

interface EmailInputProps extends FloatingLabelInputProps {
  isRequiredValidatorMessage: string;
  emailValidatorMessage: string;
  /** "username" where people sign in: password managers look for that. */
  autoComplete?: 'email' | 'username';
}

export const EmailInput = ({
  isRequiredValidatorMessage,
  emailValidatorMessage,
  autoComplete = 'email',
  ...props
}: EmailInputProps) => (
  <FloatingLabelInput
    {...props}
    validators={[IsRequired(isRequiredValidatorMessage), Email(emailValidatorMessage)]}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete={autoComplete}
    mask={emailMaskType}
    maxLength={MAX_CHARS.ACCOUNT_INPUT}
    testID="email_input"
  />
);
