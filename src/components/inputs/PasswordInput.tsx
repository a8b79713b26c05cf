/*
 * Wraps the floating-label field for passwords and hides the text until the button inside the
 * field is pressed. Both rules must hold: six blanks are long enough for `MinLength`, but
 * `IsRequired` trims them and refuses.
 */
import { useState } from 'react';
import { FloatingLabelInput, type FloatingLabelInputProps } from './FloatingLabelInput';
import { IsRequired, MinLength } from './validators';
import { VisibleButton } from './VisibleButton';

interface PasswordInputProps extends FloatingLabelInputProps {
  isRequiredValidatorMessage: string;
  /**
   * Belongs to the blur step, so "abc" is not complained about at the earlier first-entry step,
   * where the required message may already show.
   */
  minLengthValidatorMessage: string;
  /** "new-password" where an account is made: password managers then offer one, and keep it. */
  autoComplete?: 'current-password' | 'new-password';
}

export function PasswordInput({
  isRequiredValidatorMessage,
  minLengthValidatorMessage,
  autoComplete = 'current-password',
  ...props
}: PasswordInputProps) {
  // Drives both the hiding and the button's icon, so the two cannot disagree.
  const [isVisible, setIsVisible] = useState(false);
  return (
    <FloatingLabelInput
      {...props}
      validators={[IsRequired(isRequiredValidatorMessage), MinLength(6, minLengthValidatorMessage)]}
      keyboardType="default"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={autoComplete}
      secureTextEntry={!isVisible}
      showClearButtonWithFocus={false}
      lineHeight={null}
      actionButton={
        <VisibleButton isVisible={isVisible} onPress={() => setIsVisible(!isVisible)} />
      }
      testID="password_input"
    />
  );
}
