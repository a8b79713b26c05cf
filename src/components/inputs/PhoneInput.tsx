import { Platform } from 'react-native';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { phoneMaskType } from './masks';
import { IsRequired, Phone } from './validators';

interface PhoneInputProps extends FloatingLabelInputProps {
  isRequiredValidatorMessage: string;
  phoneValidatorMessage: string;
}

/** Takes pasted and filled-in numbers of any length and spelling: the mask makes ten digits of them. */
export const PhoneInput = ({
  isRequiredValidatorMessage,
  phoneValidatorMessage,
  ...props
}: PhoneInputProps) => (
  <FloatingLabelInput
    {...props}
    validators={[IsRequired(isRequiredValidatorMessage), Phone(phoneValidatorMessage)]}
    keyboardType={Platform.OS === 'web' ? 'phone-pad' : 'number-pad'} // a browser's "tel" field
    autoComplete="tel"
    mask={phoneMaskType}
    maxLength={undefined}
  />
);
