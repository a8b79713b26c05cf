import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { PillButton } from '../../../components/buttons/PillButton';
import { withHaptic } from '../../../components/buttons/withHaptic';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { MultilineTextInput } from '../../../components/inputs/MultilineTextInput';
import { showYesNoAlert } from '../../../components/overlays/alerts';
import { CloseablePageHeaderWithSubtitle } from '../../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../../components/page/Page';
import { PageFooterCTA } from '../../../components/page/PageFooter';
import { PageKeyboardAwareScrollView } from '../../../components/page/PageKeyboardAwareScrollView';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import type { Routes } from '../../../navigation/routes';
import { HAPTIC_TYPE } from '../../../platform/HAPTIC_TYPE';
import { TEXT } from '../../../text/TEXT';
import { ProductPicture } from '../../ProductPicture';

/** Writes, changes or deletes the note of a product. Where it is kept is up to whoever opened the form. */
export function ProductFeedbackForm() {
  const navigation = useNavigation();
  const [params] = useState(useRoute<RouteProp<Routes, 'LeaveFeedback'>>().params);
  const { product, label = '', onSubmit, placeHolderText } = params ?? {};
  const savedNote = product?.note ?? '';
  const [note, setNote] = useState(savedNote);

  const submit = useOneShot((text: string) => {
    onSubmit?.(text);
    navigation.goBack();
  });
  const askToDelete = () =>
    showYesNoAlert({
      title: TEXT.PRODUCT_NOTE_DELETE,
      body: TEXT.PRODUCT_NOTE_DELETE_CONFIRMATION_MESSAGE,
      yesCallBack: () => submit(''),
    });
  return (
    <Page>
      <CloseablePageHeaderWithSubtitle title={label} onClose={() => navigation.goBack()} />
      <PageKeyboardAwareScrollView>
        <View style={cls('gutter-h gutter-b')}>
          <View style={[cls('flx-row aic mv2'), { height: 90 }]}>
            <ProductPicture url={product?.image.url} style={[cls('wp25'), { maxWidth: 90 }]} />
            <Text numberOfLines={3} style={cls('flx-i ml3 f_b1 GREY_9')}>
              {product?.name}
            </Text>
          </View>
          <MultilineTextInput
            autoFocus
            accessibilityLabel={label}
            placeholder={placeHolderText ? TEXT.VIEW_PRODUCT_NOTE_PLACEHOLDER_TEXT : undefined}
            value={note}
            onChangeText={setNote}
          />
          {!!savedNote && (
            <PillButton
              text={TEXT.DELETE}
              type="secondary"
              onPress={withHaptic(askToDelete, HAPTIC_TYPE.IMPACT_MEDIUM)}
              style={cls('asfs mt3')}
            />
          )}
        </View>
      </PageKeyboardAwareScrollView>
      <PageFooterCTA
        text={TEXT.VIEW_PRODUCT_NOTE_SAVE_BUTTON_TEXT}
        disabled={label.includes('Add') ? !note : note === savedNote}
        announceOnDisabledChange
        onPress={() => submit(note)}
      />
    </Page>
  );
}
