import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Heading } from '../../components/Heading';
import { EmailInput } from '../../components/inputs/EmailInput';
import type { FieldHandle } from '../../components/inputs/FloatingLabelInput';
import { MultilineTextInput } from '../../components/inputs/MultilineTextInput';
import { NameInput } from '../../components/inputs/NameInput';
import { PasswordInput } from '../../components/inputs/PasswordInput';
import { PhoneInput } from '../../components/inputs/PhoneInput';
import { useFields } from '../../components/inputs/useFields';
import { PrimaryButton } from '../../components/PrimaryButton';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { KeyboardAwareScrollView } from '../../platform/keyboard';
import { TEXT } from '../../text/TEXT';

export function FormPage() {
  const { values, areValid, field } = useFields({ name: '', phone: '', email: '', password: '' });
  const [note, setNote] = useState('');
  const [saved, setSaved] = useState('');
  const phoneField = useRef<FieldHandle>(null);
  const emailField = useRef<FieldHandle>(null);
  const passwordField = useRef<FieldHandle>(null);
  const save = () => {
    if (areValid) setSaved(`${values.name}, ${values.phone}, ${values.email}`);
  };
  return (
    <KeyboardAwareScrollView style={cls('bg-WHITE')} keyboardShouldPersistTaps="handled">
      <View role="form" aria-label="Form" style={[cls('gutter asc wp100'), { maxWidth: 528 }]}>
        <Heading level={1}>Form</Heading>
        <NameInput
          placeholder={TEXT.NAME_INPUT}
          isRequiredValidatorMessage={TEXT.ACCOUNT_DETAILS_NAME_REQUIRED}
          isAlphanumericValidatorMessage={TEXT.ACCOUNT_DETAILS_NAME_ALPHANUMERIC}
          {...field('name')}
          returnKeyType="next"
          onSubmitEditing={() => phoneField.current?.focus()}
        />
        <PhoneInput
          ref={phoneField}
          placeholder={TEXT.PHONE_INPUT}
          isRequiredValidatorMessage={TEXT.ACCOUNT_DETAILS_PHONE_REQUIRED}
          phoneValidatorMessage={TEXT.ACCOUNT_DETAILS_INVALID_PHONE}
          {...field('phone')}
          returnKeyType="next"
          onSubmitEditing={() => emailField.current?.focus()}
        />
        <EmailInput
          ref={emailField}
          placeholder={TEXT.EMAIL_INPUT}
          isRequiredValidatorMessage={TEXT.ACCOUNT_DETAILS_EMAIL_REQUIRED}
          emailValidatorMessage={TEXT.ACCOUNT_DETAILS_INVALID_EMAIL}
          {...field('email')}
          returnKeyType="next"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <PasswordInput
          ref={passwordField}
          placeholder={TEXT.VIEW_REGISTRATION_PASSWORD_INPUT_PLACEHOLDER}
          isRequiredValidatorMessage={TEXT.VIEW_REGISTRATION_PASSWORD_INPUT_INVALID_REQUIRED}
          minLengthValidatorMessage={TEXT.VIEW_REGISTRATION_PASSWORD_INPUT_INVALID_MINLENGTH}
          autoComplete="new-password"
          {...field('password')}
          returnKeyType="done"
          onSubmitEditing={save}
        />
        <MultilineTextInput
          label="Delivery instructions"
          placeholder="Gate code, where to park"
          showHelperText
          maxLength={40}
          value={note}
          onChangeText={setNote}
          style={cls('mb3')}
        />
        <PrimaryButton text={TEXT.SAVE} onPress={save} disabled={!areValid} />
        <Text>{saved && `Saved: ${saved}`}</Text>
      </View>
    </KeyboardAwareScrollView>
  );
}
