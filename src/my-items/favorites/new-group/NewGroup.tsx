import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { FloatingLabelInput } from '../../../components/inputs/FloatingLabelInput';
import { IsRequired, NotEqualTo } from '../../../components/inputs/validators';
import { DismissablePageHeaderWithSubtitle } from '../../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../../components/page/Page';
import { PageFooterCTA } from '../../../components/page/PageFooter';
import { PageKeyboardAwareScrollView } from '../../../components/page/PageKeyboardAwareScrollView';
import { cls } from '../../../components/theme/classes';
import { MAX_CHARS } from '../../../config/constants';
import { dismissKeyboard } from '../../../platform/keyboard';
import { TEXT } from '../../../text/TEXT';
import { getGroupNames } from '../../favoritesSelectors';

interface NewGroupProps {
  goBack: () => void;
  /** Gets the name as it was typed. */
  onSubmit: (name: string) => void;
}

export function NewGroup({ goBack, onSubmit }: NewGroupProps) {
  const [name, setName] = useState('');
  const [isValid, setIsValid] = useState(false);
  const groupNames = useSelector(getGroupNames);
  // A form that slides away must not refuse the name of the group that it has just made.
  const takenNames = useIsFocused() ? groupNames : [];

  const submitOnce = useOneShot(() => {
    dismissKeyboard();
    onSubmit(name);
  });
  const submit = () => {
    if (isValid) submitOnce();
  };
  const dismiss = () => {
    dismissKeyboard();
    goBack();
  };
  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={TEXT.FAVORITES_NEW_GROUP_TITLE}
        onDismiss={dismiss}
      />
      <PageKeyboardAwareScrollView>
        <FloatingLabelInput
          autoFocus
          label={TEXT.FAVORITES_NEW_GROUP_LABEL}
          placeholder={TEXT.FAVORITES_NEW_GROUP_LABEL}
          value={name}
          onChangeText={setName}
          validators={[
            IsRequired(TEXT.FAVORITES_NEW_GROUP_NAME_REQUIRED),
            ...takenNames.map((taken) =>
              NotEqualTo(taken, TEXT.FAVORITES_NEW_GROUP_NAME_ALREADY_EXISTS),
            ),
          ]}
          onValidationChange={(validity) => setIsValid(validity.isValid)}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect
          returnKeyType="next"
          maxLength={MAX_CHARS.FAVORITE_GROUP_NAME}
          onSubmitEditing={submit}
          style={cls('mh3 mt3')}
        />
      </PageKeyboardAwareScrollView>
      <PageFooterCTA
        text={TEXT.FAVORITES_ADD_GROUP_NEXT}
        disabled={!isValid}
        announceOnDisabledChange
        onPress={submit}
      />
    </Page>
  );
}
