import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Modal, type ModalHandle } from '../../components/overlays/Modal';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';

/** Says that it is too late for another window. */
export function RescheduleClosedModal() {
  const { params } = useRoute<RouteProp<Routes, 'RescheduleClosedModal'>>();
  const modal = useRef<ModalHandle>(null);
  return (
    <Modal ref={modal} cardStyle={CARD} onDismiss={() => params?.resolve?.()}>
      <View style={{ padding: 24, paddingTop: 4 }}>
        <Heading level={2} style={cls('f_t2 tc mb2')}>
          {TEXT.WINDOW_CLOSED_TITLE}
        </Heading>
        <Text style={cls('f_b2 GREY_6 tc')}>{TEXT.WINDOW_CLOSED_MESSAGE}</Text>
        <PrimaryButton
          text={TEXT.CLOSE}
          style={cls('mt4')}
          onPress={() => void modal.current?.dismiss()}
        />
      </View>
    </Modal>
  );
}
const CARD = { width: 311, borderRadius: 16 };
