import { MAX_CHARS } from '../../config/constants';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { IsRequired, Pattern } from './validators';

interface NameInputProps extends FloatingLabelInputProps {
  isRequiredValidatorMessage: string;
  isAlphanumericValidatorMessage?: string;
  autoComplete?: 'name' | 'given-name' | 'family-name';
}
/** Letters of every script, digits and blanks. */
const NAME = /^[\p{L}\d ]+$/u;

export const NameInput = ({
  isRequiredValidatorMessage,
  isAlphanumericValidatorMessage = isRequiredValidatorMessage,
  autoComplete = 'name',
  ...props
}: NameInputProps) => (
  <FloatingLabelInput
    {...props}
    validators={[
      IsRequired(isRequiredValidatorMessage),
      Pattern(NAME, isAlphanumericValidatorMessage),
    ]}
    keyboardType="default"
    autoCapitalize="words"
    autoCorrect={false}
    autoComplete={autoComplete}
    maxLength={MAX_CHARS.ACCOUNT_INPUT}
  />
);
