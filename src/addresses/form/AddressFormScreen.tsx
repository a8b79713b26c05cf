import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTrack } from '../../analytics/useTrack';
import { GENERIC_EVENTS } from '../../analytics/vocabulary';
import { useOneShot } from '../../components/hooks/useOneShot';
import { showOkAlert } from '../../components/overlays/alerts';
import { HeaderSaveButton } from '../../components/page-header/HeaderButton';
import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageKeyboardAwareScrollView } from '../../components/page/PageKeyboardAwareScrollView';
import { getCurrentRouteName } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';
import type { CustomerAddress } from '../CustomerAddress';
import { hasSameLines } from '../hasSameLines';
import { isCustomerAddress } from '../isCustomerAddress';
import { useAddresses } from '../useAddresses';
import { AddressFields } from './AddressFields';

/** Confirms an address that was found, takes one that is typed, or changes a saved one. */
export function AddressFormScreen() {
  const navigation = useNavigation();
  const track = useTrack();
  const { name, params } = useRoute<RouteProp<Routes, 'EditAddress'>>();
  const { addresses, currentAddress, isLoading, isSaving, addOrUpdateAddress } = useAddresses();
  const given = params?.address;
  const id = isCustomerAddress(given) ? given.id : undefined;
  const [lines, setLines] = useState({
    street1: given?.street1 ?? '',
    street2: given?.street2 ?? '',
    city: given?.city ?? '',
    state: given?.state ?? '',
    zip_code: given?.zip_code ?? '',
  });
  const [hasChanged, setHasChanged] = useState(false);
  const { street2: _, ...needed } = lines;
  const canSave = hasChanged || (!id && Object.values(needed).every(Boolean));

  const goOn = (address: CustomerAddress) => {
    // They may have closed the form meanwhile, or gone on elsewhere.
    if (!navigation.isFocused() && getCurrentRouteName() !== 'Addresses') return;
    if (params?.isAuthFlow) {
      navigation.navigate('AuthChangeStore', { address });
      return;
    }
    navigation.navigate('Addresses', undefined, { pop: true, merge: true });
    const isCurrent = id === currentAddress.id && id === address.id;
    // Their store may not deliver there.
    if (isCurrent && lines.zip_code !== given?.zip_code)
      navigation.navigate(
        'ChangeStore',
        { address, fromAddress: true, resolve: params?.resolve },
        { pop: true },
      );
  };
  // One guard for the two buttons and the keyboard.
  const save = useOneShot(() => {
    if (!canSave || isSaving) return;
    const address = { id, ...lines };
    const duplicate = [...addresses.values()].find(
      (saved) => saved.id !== id && hasSameLines(saved, address),
    );
    if (duplicate) {
      void showOkAlert({
        title: TEXT.ADDRESS_FORM_ALERT_TITLE,
        body: TEXT.ADDRESS_FORM_ALERT_BODY,
        onPress: () => goOn(duplicate),
      });
      return;
    }
    addOrUpdateAddress({ address, before: id ? given : undefined }, goOn);
    track(GENERIC_EVENTS.LINK_CLICKED, { link_name: 'Save', location: name });
  });
  return (
    <Page>
      <CloseablePageHeaderWithSubtitle
        title={titleFor(given)}
        onClose={() => navigation.goBack()}
        action={<HeaderSaveButton disabled={!canSave || isSaving} onPress={save} />}
      />
      <PageKeyboardAwareScrollView isSaving={isSaving}>
        <AddressFields
          lines={lines}
          onChange={(change) => {
            setLines((now) => ({ ...now, ...change })); // a browser fills in several at once
            setHasChanged(true);
          }}
          onSubmit={save}
        />
      </PageKeyboardAwareScrollView>
      <PageFooterCTA
        text={TEXT.SAVE}
        disabled={!canSave}
        isInProgress={isLoading || isSaving}
        onPress={save}
      />
    </Page>
  );
}

function titleFor(address: object | undefined) {
  if (isCustomerAddress(address)) return TEXT.TITLE_ADDRESS_EDIT;
  return address ? TEXT.TITLE_CONFIRM_ADDRESS : TEXT.TITLE_ADDRESS_ADD;
}
