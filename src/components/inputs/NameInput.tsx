/*
 * Sets up the shared floating-label field for a person's name, with capitalised words and no
 * autocorrection. The caller's props are spread first, so the validators, keyboard and length
 * limit given here win over any of the same name.
 */
import { MAX_CHARS } from '../../config/constants';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { IsRequired, Pattern } from './validators';

interface NameInputProps extends FloatingLabelInputProps {
  isRequiredValidatorMessage: string;
  /** Without it O'Brien and Anne-Marie are welcome. */
  isAlphanumericValidatorMessage?: string;
  autoComplete?: 'name' | 'given-name' | 'family-name';
}
/** Letters of every script, digits and blanks. */
const NAME = /^[\p{L}\d ]+$/u;

/**
 * An empty pattern message drops that check just as a missing one does. With a message,
 * "Anne-Marie" fails at its hyphen.
 */
export const NameInput = ({
  isRequiredValidatorMessage,
  isAlphanumericValidatorMessage: message,
  autoComplete = 'name',
  ...props
}: NameInputProps) => (
  <FloatingLabelInput
    {...props}
    validators={[
      IsRequired(isRequiredValidatorMessage),
      ...(message ? [Pattern(NAME, message)] : []),
    ]}
    keyboardType="default"
    autoCapitalize="words"
    autoCorrect={false}
    autoComplete={autoComplete}
    maxLength={MAX_CHARS.ACCOUNT_INPUT}
  />
);
