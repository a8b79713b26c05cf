import { useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Modal, type ModalHandle, SHARE_OF_WINDOW } from '../../components/overlays/Modal';
import { SavingsSummaryPage } from './SavingsSummaryPage';

/** The summary on a card, which is as high while it loads as afterwards. */
export function SavingsSummaryModal() {
  const modal = useRef<ModalHandle>(null);
  const height = Math.floor(useWindowDimensions().height * SHARE_OF_WINDOW);
  return (
    <Modal ref={modal} name="Savings summary" hideCloseButton>
      <View style={{ height }}>
        <SavingsSummaryPage closeModal={() => void modal.current?.close()} />
      </View>
    </Modal>
  );
}
