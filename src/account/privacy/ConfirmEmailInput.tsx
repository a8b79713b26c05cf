import {
  FloatingLabelInput,
  type FloatingLabelInputProps,
} from '../../components/inputs/FloatingLabelInput';
import { emailMaskType } from '../../components/inputs/masks';
import { VALIDATION_STEP_FIRST_ENTRY } from '../../components/inputs/validators';
import { MAX_CHARS } from '../../config/constants';
import { TEXT } from '../../text/TEXT';
import { isSameEmail } from './isSameEmail';

interface ConfirmEmailInputProps extends FloatingLabelInputProps {
  /** What must be typed. */
  targetValue?: string;
}

export const ConfirmEmailInput = ({ targetValue = '', ...props }: ConfirmEmailInputProps) => (
  <FloatingLabelInput
    {...props}
    placeholder={TEXT.VIEW_MANAGE_EMAIL_INPUT_PLACEHOLDER}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    mask={emailMaskType}
    maxLength={MAX_CHARS.ACCOUNT_INPUT}
    validators={[
      (value = '') => ({
        isValid: isSameEmail(value, targetValue),
        message: TEXT.VIEW_MANAGE_EMAIL_INPUT_INVALID_DOES_NOT_MATCH,
        validationStep: VALIDATION_STEP_FIRST_ENTRY,
      }),
    ]}
  />
);
