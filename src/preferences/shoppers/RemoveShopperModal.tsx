import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { PREFERRED_SHOPPER_VALUES as VALUES } from '../../analytics/vocabulary';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Modal, type ModalHandle } from '../../components/overlays/Modal';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { useShopperName } from '../../orders/useShopperName';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { useRemovePreferredShopperMutation } from '../preferredShopperMutations';
import { useMessageEvents } from './useMessageEvents';

export function RemoveShopperModal() {
  const { shopperPair } = useRoute<RouteProp<Routes, 'RemoveShopperModal'>>().params;
  const shopperId = Number(shopperPair.shopper_id);
  const { name } = useShopperName(shopperId, shopperPair.name);
  const { mutate: unpair } = useRemovePreferredShopperMutation(shopperId);
  const { trackButton, trackListUpdate } = useMessageEvents(VALUES.REMOVE_SHOPPER);
  const modal = useRef<ModalHandle>(null);

  function remove() {
    unpair(shopperPair.id);
    void modal.current?.close();
    trackListUpdate({ action_type: VALUES.REMOVE, shopper_id: shopperPair.shopper_id });
    trackButton();
  }
  function cancel() {
    void modal.current?.close();
    trackButton({ content: VALUES.CANCEL_REMOVAL });
  }
  return (
    <Modal ref={modal} cardStyle={CARD}>
      <View style={{ padding: 24, paddingTop: 4 }}>
        <Heading level={2} style={cls('tc mb2')}>
          {TEXT.REMOVE_TITLE_TEXT}
        </Heading>
        <Text style={cls('f_b2 GREY_6 tc')}>{format(TEXT.REMOVE_SUBTITLE_TEXT, name)}</Text>
        <PrimaryButton text={TEXT.REMOVE_BUTTON_TEXT} style={cls('mt4')} onPress={remove} />
        <PrimaryButton
          type={BUTTON_VARIANTS.SECONDARY}
          text={TEXT.CANCEL_BUTTON_TEXT}
          style={cls('mt2')}
          onPress={cancel}
        />
      </View>
    </Modal>
  );
}
const CARD = { width: 311, borderRadius: 16 };
