import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { setFocus } from '../../components/accessibility/setFocus';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { PillButton } from '../../components/buttons/PillButton';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { MultilineTextInput } from '../../components/inputs/MultilineTextInput';
import { getIsActive, underActivity } from '../../components/overlays/activity';
import { HeaderTextButton } from '../../components/page-header/HeaderButton';
import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { cls } from '../../components/theme/classes';
import { MAX_CHARS } from '../../config/constants';
import type { CommonRoutes } from '../../navigation/routes';
import { useCurrentContext } from '../../shopping/useCurrentContext';
import { TEXT } from '../../text/TEXT';
import { askToDelete, askToSaveChanges, refuseToDelete } from './requestAlerts';
import { SpecialRequestQuantityPicker } from './SpecialRequestQuantityPicker';
import { useRequestForm } from './useRequestForm';

/** Writes, changes or deletes a request, and puts it into the cart or the open order. */
export function SpecialRequestForm() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<CommonRoutes, 'SpecialRequest'>>();
  const form = useRequestForm(params);
  const { record, isEmpty, isEdited, quantity } = form;
  const { isOrderContext } = useCurrentContext();
  // The add button and the picker take each other's place: the focus passes over, a tap too many does not.
  const plus = useRef<View>(null);
  const changePlaces = () => {
    setFocus(plus);
    expectStrayTap();
  };
  const add = () => {
    form.add();
    changePlaces();
  };
  const decrement = () => {
    form.decrement();
    if (quantity <= 1) changePlaces();
  };

  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const leaveAfter = (change: () => Promise<boolean>) => () =>
    void underActivity(change()).then((hasAgreed) => hasAgreed && leave());
  const close = () => {
    if (record && isEdited && !isEmpty)
      askToSaveChanges({ onSave: leaveAfter(form.save), onDiscard: leave });
    // If the first save failed, the text would be gone with the form. Who closes again does not want to wait.
    else if (form.isSaving && !isEmpty && !getIsActive()) leaveAfter(form.save)();
    else leave();
  };

  return (
    <Page>
      <CloseablePageHeaderWithSubtitle
        title={TEXT.VIEW_SPECIAL_REQUEST_HEADER_TEXT}
        subTitle={TEXT.VIEW_SPECIAL_REQUEST_SUBTITLE_TEXT}
        onClose={close}
        action={
          <HeaderTextButton
            type="primary"
            disabled={isEmpty || !isEdited || form.isSaving}
            onPress={() => void form.save()}
          >
            {isEdited
              ? TEXT.VIEW_SPECIAL_REQUEST_SAVE_BUTTON
              : TEXT.VIEW_SPECIAL_REQUEST_SAVED_BUTTON}
          </HeaderTextButton>
        }
      />
      <PageKeyboardAwareScrollView>
        <View style={cls('gutter')}>
          <MultilineTextInput
            value={form.text}
            onChangeText={form.setText}
            maxLength={MAX_CHARS.SPECIAL_REQUEST}
            placeholder={TEXT.VIEW_SPECIAL_REQUEST_PLACEHOLDER_TEXT}
            accessibilityLabel={TEXT.VIEW_SPECIAL_REQUEST_SUBTITLE_TEXT}
            autoFocus={!record}
            style={cls('mb3')}
          />
          {quantity > 0 ? (
            <SpecialRequestQuantityPicker
              qty={quantity}
              inc={form.increment}
              dec={decrement}
              incrementRef={plus}
            />
          ) : (
            <PrimaryButton
              ref={plus}
              text={isOrderContext ? TEXT.ADD_TO_ORDER : TEXT.ADD_TO_CART}
              disabled={isEmpty}
              announceOnDisabledChange
              onPress={add}
            />
          )}
          {!!(record ?? params?.description) && (
            <PillButton
              type={BUTTON_VARIANTS.SECONDARY}
              text={TEXT.VIEW_SPECIAL_REQUEST_DELETE_REQUEST}
              disabled={isEmpty || !record}
              onPress={quantity > 0 ? refuseToDelete : () => askToDelete(leaveAfter(form.remove))}
              style={cls('asc mt4')}
            />
          )}
        </View>
      </PageKeyboardAwareScrollView>
    </Page>
  );
}
