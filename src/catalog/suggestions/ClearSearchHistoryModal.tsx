import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Modal, type ModalHandle } from '../../components/overlays/Modal';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { TEXT } from '../../text/TEXT';

/** Answers once it has gone, so that the asker can give the focus back to its field. */
export function ClearSearchHistoryModal() {
  const { params } = useRoute<RouteProp<Routes, 'ClearSearchHistoryModal'>>();
  const modal = useRef<ModalHandle>(null);
  const answer = async (shallClear: boolean) => {
    await modal.current?.close();
    params?.resolve?.(shallClear);
  };
  return (
    <Modal ref={modal} cardStyle={cls('pb4 pt2 ph2')}>
      <View style={cls('ph3')}>
        <Heading level={2} style={cls('GREY_9 f_t2 mv3 tc')}>
          {TEXT.CLEAR_SEARCH_HISTORY_TITLE}
        </Heading>
        <Text style={cls('GREY_6 f_b2 tc')}>{TEXT.CLEAR_SEARCH_HISTORY_BODY}</Text>
        <PrimaryButton
          text={TEXT.CLEAR_SEARCH_HISTORY_BUTTON}
          style={cls('mt4')}
          onPress={() => void answer(true)}
        />
        <PrimaryButton
          type={BUTTON_VARIANTS.TERTIARY}
          text={TEXT.CANCEL}
          disableHaptics
          style={cls('mt2')}
          onPress={() => void answer(false)}
        />
      </View>
    </Modal>
  );
}
