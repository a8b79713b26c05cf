import type { Ref } from 'react';
import { View } from 'react-native';
import { TEXT_BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { TextButton } from '../../components/buttons/TextButton';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { withHaptic } from '../../components/buttons/withHaptic';
import { SelectedIndicator } from '../../components/choices/SelectedIndicator';
import { useOneShot } from '../../components/hooks/useOneShot';
import { showYesNoAlert } from '../../components/overlays/alerts';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { ACCESSIBILITY_ACTIONS } from '../../config/constants';
import { announce } from '../../platform/accessibility';
import { Platform } from '../../platform/Platform';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { CustomerAddress } from '../CustomerAddress';

interface AddressListItemProps {
  ref?: Ref<View>;
  address: CustomerAddress;
  index: number;
  isSelected: boolean;
  hideEdit: boolean;
  onAddressSelected: (address: CustomerAddress) => void;
  onEditAddress: (address: CustomerAddress) => void;
  deleteAddress: () => void;
}
const ADDRESS_TEST_IDS = {
  ADDRESS: 'address-${0}',
  STREET_ADDRESS: 'street-address-${0}',
  EDIT_ADDRESS_BUTTON: 'address-edit-${0}',
  DELETE_ADDRESS_BUTTON: 'address-delete-${0}',
};

/** A card that chooses its address when pressed, with two buttons on it. */
export function AddressListItem({ ref, ...props }: AddressListItemProps) {
  const { address, index, isSelected, hideEdit, deleteAddress } = props;
  const { street1, street2, city, state, zip_code } = address;
  const street = street2 ? `${street1} ${street2}` : street1;
  const town = `${city}, ${state} ${zip_code}`;

  const select = useOneShot(() => props.onAddressSelected(address));
  const edit = () => props.onEditAddress(address);
  const askDelete = () =>
    showYesNoAlert({
      title: TEXT.ADDRESS_DELETE_ALERT_TITLE,
      body: TEXT.ADDRESS_DELETE_ALERT_BODY,
      yesCallBack: deleteAddress,
    });
  const actions = [
    {
      name: ACCESSIBILITY_ACTIONS.ACTIVATE,
      label: TEXT.A11Y_ACTION_SELECT_ADDRESS,
      run: () => {
        if (isSelected) announce(TEXT.A11Y_ADDRESS_ALREADY_SELECTED);
        select();
      },
    },
    ...(hideEdit ? [] : [{ ...named(TEXT.TITLE_ADDRESS_EDIT), run: edit }]),
    ...(hideEdit || isSelected
      ? []
      : [{ ...named(TEXT.ADDRESS_DELETE_ALERT_TITLE), run: askDelete }]),
  ];
  return (
    <View style={cls('layer_1 br2 mb3 pa3')}>
      <TouchableBackgroundOverlay
        ref={ref}
        role="radio"
        selected={isSelected}
        aria-label={`${street}, ${town}`}
        accessibilityActions={actions.map(({ name, label }) => ({ name, label }))}
        onAccessibilityAction={({ nativeEvent }) =>
          actions.find(({ name }) => name === nativeEvent.actionName)?.run()
        }
        testID={format(ADDRESS_TEST_IDS.ADDRESS, index)}
        style={cls('absolute-fill br2')}
        onPress={select}
      />
      <View aria-hidden pointerEvents="none" style={cls('flx-row')}>
        <View style={cls('flx-i pr2')}>
          <Text
            testID={format(ADDRESS_TEST_IDS.STREET_ADDRESS, index)}
            numberOfLines={linesFor(street1, street2)}
            style={cls('f_c1 GREY_9')}
          >
            {street}
          </Text>
          <Text numberOfLines={linesFor(city, state, zip_code)} style={cls('f_b2 GREY_6')}>
            {town}
          </Text>
        </View>
        <SelectedIndicator selected={isSelected} />
      </View>
      {!hideEdit && (
        // Phones' screen readers offer them as actions of the card.
        <View
          role="group"
          aria-label={street}
          aria-hidden={Platform.OS !== 'web'}
          pointerEvents="box-none"
          style={[cls('flx-row mt3'), { gap: 24 }]}
        >
          <TextButton
            text={TEXT.EDIT}
            testID={format(ADDRESS_TEST_IDS.EDIT_ADDRESS_BUTTON, index)}
            onPress={edit}
          />
          {!isSelected && (
            <TextButton
              text={TEXT.DELETE}
              type={TEXT_BUTTON_VARIANTS.SECONDARY}
              testID={format(ADDRESS_TEST_IDS.DELETE_ADDRESS_BUTTON, index)}
              onPress={withHaptic(askDelete)}
            />
          )}
        </View>
      )}
    </View>
  );
}
const named = (text: string) => ({ name: text, label: text });

/** More than 25 characters may take a second line. */
const linesFor = (...parts: (string | undefined)[]) => (parts.join('').length > 25 ? 2 : 1);
