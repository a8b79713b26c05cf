import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useOneShot } from '../../components/hooks/useOneShot';
import { MultilineTextInput } from '../../components/inputs/MultilineTextInput';
import { HeaderSaveButton } from '../../components/page-header/HeaderButton';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { cls } from '../../components/theme/classes';
import { MAX_CHARS } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { TEXT } from '../../text/TEXT';

export function CheckoutDeliveryInstructionForm() {
  const { params } = useRoute<RouteProp<Routes, 'CheckoutDeliveryInstructionForm'>>();
  const close = useRemoveRoute();
  const [text, setText] = useState('');
  const notes = text.trim();
  const [title, placeholder] = params?.isPickup
    ? [TEXT.NOTES_MODAL_PICKUP_INSTRUCTIONS, TEXT.NOTES_MODAL_PICKUP_PLACE_HOLDER]
    : [TEXT.NOTES_MODAL_DELIVERY_INSTRUCTIONS, TEXT.NOTES_MODAL_DELIVERY_PLACE_HOLDER];

  const onPress = useOneShot(() => {
    params?.onNoteAdded({ notes });
    close();
  });
  const save = { disabled: !notes, onPress };

  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={title}
        onDismiss={close}
        action={<HeaderSaveButton {...save} />}
      />
      <PageKeyboardAwareScrollView>
        <MultilineTextInput
          autoFocus
          value={text}
          onChangeText={setText}
          label={TEXT.NOTES_MODAL_NEW_INSTRUCTIONS}
          placeholder={placeholder}
          showHelperText={params?.isNew}
          maxLength={MAX_CHARS.DELIVERY_INSTRUCTION}
          style={cls('ma3')}
        />
      </PageKeyboardAwareScrollView>
      <PageFooterCTA {...save} text={TEXT.SAVE} announceOnDisabledChange />
    </Page>
  );
}
