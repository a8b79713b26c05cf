import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import type { FieldHandle } from '../../components/inputs/FloatingLabelInput';
import { cls } from '../../components/theme/classes';
import { getEmail } from '../../user/userSelectors';
import { ConfirmEmailInput } from './ConfirmEmailInput';
import { isSameEmail } from './isSameEmail';

interface ConfirmedRequestProps {
  typed: string;
  onType: (text: string) => void;
  buttonText: string;
  isInProgress: boolean;
  send: () => void;
}

/** A button that works once the account's e-mail address has been typed above it. */
export function ConfirmedRequest({
  typed,
  onType,
  buttonText,
  isInProgress,
  send,
}: ConfirmedRequestProps) {
  const email = useSelector(getEmail);
  const field = useRef<FieldHandle>(null);
  const isConfirmed = isSameEmail(typed, email);
  const submit = () => {
    if (!isConfirmed || isInProgress) return;
    field.current?.blur();
    send();
  };
  return (
    <>
      <ConfirmEmailInput
        ref={field}
        targetValue={email}
        value={typed.toLowerCase()}
        onChangeText={onType}
        onSubmitEditing={submit}
      />
      <PrimaryButton
        type={BUTTON_VARIANTS.SECONDARY}
        text={buttonText}
        disabled={!isConfirmed}
        isInProgress={isInProgress}
        onPress={submit}
        style={cls('mb3')}
      />
    </>
  );
}
