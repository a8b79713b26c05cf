import { useRef } from 'react';
import { View } from 'react-native';
import { Modal, type ModalHandle } from '../../components/overlays/Modal';
import { SavingsSummaryPage } from './SavingsSummaryPage';
import { usePartHeight } from './summaryStyles';

/** The summary on a card, which is as high while it loads as afterwards. */
export function SavingsSummaryModal() {
  const modal = useRef<ModalHandle>(null);
  const height = usePartHeight();
  return (
    <Modal ref={modal} name="Savings summary" hideCloseButton>
      <View style={{ height }}>
        <SavingsSummaryPage closeModal={() => void modal.current?.close()} />
      </View>
    </Modal>
  );
}
