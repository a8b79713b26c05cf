import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../../components/buttons/buttonLook';
import { PillButton } from '../../../components/buttons/PillButton';
import type { FieldHandle } from '../../../components/inputs/FloatingLabelInput';
import { phoneMaskType } from '../../../components/inputs/masks';
import { PhoneInput } from '../../../components/inputs/PhoneInput';
import { cls } from '../../../components/theme/classes';
import { dismissKeyboard } from '../../../platform/keyboard';
import { TEXT } from '../../../text/TEXT';
import { isPhoneComplete } from '../flow/isPhoneComplete';

export interface PhoneField {
  focus: () => void;
  /** Says whether the number is one. */
  save: (onSaved: () => void) => boolean;
}
interface CheckoutPhoneInputProps {
  ref?: Ref<PhoneField>;
  /** As it is stored, in whatever spelling. */
  phone: string;
  /** The offer of passes is about to open: a keyboard would cover it. */
  hasZeroPacksBalance: boolean;
  onSubmit: (digits: string, onSaved?: () => void) => void;
}

export function CheckoutPhoneInput({
  ref,
  phone,
  hasZeroPacksBalance,
  onSubmit,
}: CheckoutPhoneInputProps) {
  const field = useRef<FieldHandle>(null);
  const [digits, setDigits] = useState(() => phoneMaskType.unMask(phone));
  const isValid = isPhoneComplete(digits);

  function save(onSaved?: () => void) {
    if (!isValid) return false;
    dismissKeyboard();
    onSubmit(digits, onSaved);
    return true;
  }
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), save }));
  return (
    <View style={cls('flx-row aifs gutter-h pt2')}>
      <PhoneInput
        ref={field}
        value={digits}
        onChangeText={setDigits}
        onSubmitEditing={() => save()}
        autoFocus={!hasZeroPacksBalance}
        placeholder={TEXT.VIEW_CHECKOUT_PHONE_INPUT_PLACEHOLDER}
        returnKeyType="done"
        isRequiredValidatorMessage={TEXT.VIEW_CHECKOUT_PHONE_INPUT_REQUIRED_VALIDATION}
        phoneValidatorMessage={TEXT.VIEW_CHECKOUT_PHONE_INPUT_INVALID}
        style={cls('flx-i')}
      />
      <PillButton
        text={TEXT.VIEW_CHECKOUT_PHONE_ADD}
        accessibilityLabel={TEXT.VIEW_CHECKOUT_PHONE_ADD_ARIA}
        type={BUTTON_VARIANTS.PRIMARY}
        disabled={!isValid}
        onPress={() => save()}
        style={cls('ml3 mt3')}
      />
    </View>
  );
}
