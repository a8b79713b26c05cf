import { useRef } from 'react';
import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { EmailInput } from '../../components/inputs/EmailInput';
import type { FieldHandle } from '../../components/inputs/FloatingLabelInput';
import { NameInput } from '../../components/inputs/NameInput';
import { PasswordInput } from '../../components/inputs/PasswordInput';
import type { Fields } from '../../components/inputs/useFields';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { LINKS } from '../../config/links';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';

export const NO_ACCOUNT = { name: '', email: '', password: '' };

interface NewAccountFieldsProps {
  form: Fields<keyof typeof NO_ACCOUNT>;
  /** The keyboard's last key. */
  onSubmit: () => void;
}

/** What an account needs, and the terms that it comes with. */
export function NewAccountFields({ form, onSubmit }: NewAccountFieldsProps) {
  const email = useRef<FieldHandle>(null);
  const password = useRef<FieldHandle>(null);
  return (
    <View role="form">
      <NameInput
        {...form.field('name')}
        placeholder={TEXT.VIEW_REGISTRATION_NAME_INPUT_PLACEHOLDER}
        isRequiredValidatorMessage={TEXT.VIEW_REGISTRATION_NAME_INPUT_INVALID_REQUIRED}
        isAlphanumericValidatorMessage={TEXT.VIEW_REGISTRATION_NAME_INPUT_INVALID_ALPHANUMERIC}
        returnKeyType="next"
        onSubmitEditing={() => email.current?.focus()}
      />
      <EmailInput
        ref={email}
        {...form.field('email')}
        placeholder={TEXT.VIEW_REGISTRATION_EMAIL_INPUT_PLACEHOLDER}
        isRequiredValidatorMessage={TEXT.VIEW_REGISTRATION_EMAIL_INPUT_INVALID_REQUIRED}
        emailValidatorMessage={TEXT.VIEW_REGISTRATION_EMAIL_INPUT_INVALID_EMAIL}
        returnKeyType="next"
        onSubmitEditing={() => password.current?.focus()}
      />
      <PasswordInput
        ref={password}
        {...form.field('password')}
        placeholder={TEXT.VIEW_REGISTRATION_PASSWORD_INPUT_PLACEHOLDER}
        isRequiredValidatorMessage={TEXT.VIEW_REGISTRATION_PASSWORD_INPUT_INVALID_REQUIRED}
        minLengthValidatorMessage={TEXT.VIEW_REGISTRATION_PASSWORD_INPUT_INVALID_MINLENGTH}
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
      <Touchable role="link" style={cls('pv2 mb3')} onPress={openTerms}>
        <Text style={cls('f_b2 GREY_6')}>
          {TEXT.VIEW_REGISTRATION_TERMS_OF_SERVICE_TEXT}{' '}
          <Text style={cls('f_c2 TEAL')}>{TEXT.LEGAL_LINKS_TERMS_OF_SERVICE}.</Text>
        </Text>
      </Touchable>
    </View>
  );
}

const openTerms = () =>
  NavigationService.push('LarkoWebView', { sourceURL: LINKS.TERMS_OF_SERVICE_LINK });
