import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { ActionSheet } from '../../components/action-sheet/ActionSheet';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import type { FieldHandle } from '../../components/inputs/FloatingLabelInput';
import { NameInput } from '../../components/inputs/NameInput';
import { useFields } from '../../components/inputs/useFields';
import { SheetTitle } from '../../components/overlays/SheetTitle';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import { SheetColumn } from '../sign-in/SheetColumn';

/** Asks for the name that an account elsewhere did not tell. */
export function NameFormActionSheet() {
  const { onSubmit } = (useRoute().params as Routes['WelcomeNameForm']) ?? {};
  const sheet = useRef<ActionSheetHandle>(null);
  const lastNameField = useRef<FieldHandle>(null);
  const { values, areValid, field } = useFields({ firstName: '', lastName: '' });
  const submit = async () => {
    if (!areValid) return;
    await sheet.current?.close();
    onSubmit?.(values.firstName, values.lastName);
  };
  return (
    <ActionSheet ref={sheet} header={<SheetTitle>{TEXT.VIEW_NAME_FORM_TITLE}</SheetTitle>}>
      <SheetColumn role="form">
        <NameInput
          {...field('firstName')}
          placeholder="First Name"
          isRequiredValidatorMessage="Must not be empty"
          autoComplete="given-name"
          returnKeyType="next"
          onSubmitEditing={() => lastNameField.current?.focus()}
        />
        <NameInput
          ref={lastNameField}
          {...field('lastName')}
          placeholder="Last Name"
          isRequiredValidatorMessage="Must not be empty"
          autoComplete="family-name"
          returnKeyType="done"
          onSubmitEditing={() => void submit()}
        />
        <PrimaryButton
          text="Submit"
          disabled={!areValid}
          announceOnDisabledChange
          onPress={() => void submit()}
        />
      </SheetColumn>
    </ActionSheet>
  );
}
