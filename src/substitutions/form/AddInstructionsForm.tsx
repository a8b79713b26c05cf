import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useProduct, useProductInContext } from '../../cart/useProduct';
import { RadioListItem } from '../../components/choices/RadioListItem';
import { useMount } from '../../components/hooks/useMount';
import { useOneShot } from '../../components/hooks/useOneShot';
import { ICONS } from '../../components/icons/ICONS';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { showFailureAlert } from '../../components/overlays/alerts';
import { DismissablePageHeaderWithTitle } from '../../components/page-header/PageHeaderWithTitle';
import { Page } from '../../components/page/Page';
import { PageFlatList } from '../../components/page/PageFlatList';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { cls } from '../../components/theme/classes';
import { RING_INSIDE } from '../../components/theme/RING_INSIDE';
import { BACKUP_OPTIONS } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import { usePreviousRouteName } from '../../navigation/usePreviousRouteName';
import { useCurrentContext } from '../../shopping/useCurrentContext';
import { TEXT } from '../../text/TEXT';
import { trackBackupViewed, trackFormViewed } from '../backupAnalytics';
import { rememberNote } from '../rememberNote';
import { BackupSection } from './BackupSection';
import { ProductNotes } from './ProductNotes';
import { SuggestionRow } from './SuggestionRow';
import { useBackupChoice } from './useBackupChoice';

const List = WithImpressions(PageFlatList);

/** A note for the shopper and a backup for one product. Saving adds a product that is not in the cart yet. */
export function AddInstructionsForm() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'AddInstructionsForm'>>();
  const product = useProductInContext(params.product) ?? params.product;
  const { quantity, increment, addNote } = useProduct(params.product);
  const { isOrderContext } = useCurrentContext();
  const routeBelow = usePreviousRouteName();
  useMount(() => trackFormViewed(product, routeBelow));

  // The stored one may come late, and must not count as deleted then.
  const knownNote = product.note ?? '';
  const [typedNote, setTypedNote] = useState(params.unsavedNote);
  const note = typedNote ?? knownNote;
  const choice = useBackupChoice(product);

  const save = useOneShot(() => {
    choice.save();
    navigation.goBack();
    const openAgain = rememberNote({ ...params, unsavedNote: note });
    const handBack = () => showFailureAlert().then(openAgain);
    if (!quantity) increment({ note })?.catch(handBack);
    else if (note !== knownNote) addNote(note)?.catch(handBack);
  });
  const addText = isOrderContext ? TEXT.ADD_TO_ORDER : TEXT.ADD_TO_CART;

  return (
    <Page>
      <DismissablePageHeaderWithTitle
        title={
          product.parent
            ? TEXT.ADD_INSTRUCTIONS_BUTTON_TEXT_VARIATIONS
            : TEXT.ADD_INSTRUCTIONS_FORM_TITLE
        }
        onDismiss={() => navigation.goBack()}
      />
      <List
        ListHeaderComponent={
          <>
            <ProductNotes note={note} onChangeNote={setTypedNote} />
            <BackupSection choice={choice} />
          </>
        }
        data={choice.isListShown ? choice.suggestions : []}
        keyExtractor={({ suggestionType, key }) => `${suggestionType}-${key}`}
        renderItem={({ item, index }) => (
          <SuggestionRow
            suggestion={item}
            index={index}
            selected={item.id === choice.backup?.id}
            onChoose={() => choice.choose(item)}
            onLetGo={() => choice.letGo(item)}
          />
        )}
        ListFooterComponent={
          choice.isListShown ? (
            <RadioListItem
              title={BACKUP_OPTIONS.DO_NOT_SUB}
              name={ICONS.RADIO_SELECTED_FILL}
              rightAligned
              selected={choice.doNotSub}
              style={[cls('gutter br2'), RING_INSIDE]}
              onPress={choice.chooseDoNotSub}
            />
          ) : null
        }
        onItemImpression={trackBackupViewed}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={cls('pb3')}
      />
      <PageFooterCTA
        text={quantity ? TEXT.VIEW_PRODUCT_NOTE_SAVE_BUTTON_TEXT : addText}
        disabled={note === knownNote && !choice.hasChanged}
        announceOnDisabledChange
        onPress={save}
      />
    </Page>
  );
}
