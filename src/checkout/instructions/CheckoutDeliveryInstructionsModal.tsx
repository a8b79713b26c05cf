import { type RouteProp, useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import { View } from 'react-native';
import { groupNamed } from '../../components/accessibility/groupNamed';
import { RadioListItem } from '../../components/choices/RadioListItem';
import { useOneShot } from '../../components/hooks/useOneShot';
import { RowDivider } from '../../components/layout/RowDivider';
import { HeaderTextButton } from '../../components/page-header/HeaderButton';
import { DismissablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageScrollView } from '../../components/page/PageScrollView';
import { cls } from '../../components/theme/classes';
import { CHECKOUT_TYPE } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { TEXT } from '../../text/TEXT';

/** The instructions of earlier orders to choose from, and the way to new ones. */
export function CheckoutDeliveryInstructionsModal() {
  const { params } = useRoute<RouteProp<Routes, 'CheckoutDeliveryInstructions'>>();
  const close = useRemoveRoute();
  const isPickup = params?.isPickup ?? false;
  const title = isPickup
    ? TEXT.NOTES_MODAL_TITLE_INSTRUCTIONS
    : TEXT.NOTES_MODAL_TITLE_DELIVERY_INSTRUCTIONS;

  const choose = useOneShot((text: string) => {
    params?.selectionChanged(CHECKOUT_TYPE.INSTRUCTION, text);
    close();
  });
  const add = () =>
    NavigationService.push('CheckoutDeliveryInstructionForm', {
      isPickup,
      isNew: true,
      onNoteAdded(note) {
        params?.onNoteAdded(note);
        close();
      },
    });

  return (
    <Page>
      <DismissablePageHeaderWithSubtitle
        title={title}
        onDismiss={close}
        action={<HeaderTextButton onPress={add}>{TEXT.NOTES_MODAL_ADD}</HeaderTextButton>}
      />
      <PageScrollView>
        <View {...groupNamed(title, 'radiogroup')}>
          {params?.notes.map(({ notes: text }) => (
            <Fragment key={text}>
              <RadioListItem
                title={text}
                selected={text === params.selectedNote}
                onPress={() => choose(text)}
                style={cls('gutter')}
              />
              <RowDivider />
            </Fragment>
          ))}
          <RadioListItem
            title={TEXT.NOTES_MODAL_NO_NOTE}
            selected={false}
            onPress={() => choose('')}
            style={cls('gutter')}
          />
        </View>
      </PageScrollView>
    </Page>
  );
}
