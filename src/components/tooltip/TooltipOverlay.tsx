import { useEffect, useEffectEvent } from 'react';
import { Modal, Pressable } from 'react-native';
import { onBackButtonAboveScreens } from '../../platform/backButton';
import { TEXT } from '../../text/TEXT';
import { cls } from '../theme/classes';

interface TooltipOverlayProps {
  /** All that the bubble says: a screen reader finds nothing but this overlay. */
  name: string;
  onOpen?: () => void;
  onClose: () => void;
}

/** Lies unseen over the whole window, tab bar included. The bubble is not in it, so that it can fade out in nobody's way. */
export function TooltipOverlay({ name, onOpen, onClose }: TooltipOverlayProps) {
  const close = useEffectEvent(onClose);
  useEffect(() => onBackButtonAboveScreens(() => close()), []);
  return (
    <Modal
      transparent
      statusBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      aria-label={name}
      onShow={onOpen}
      onRequestClose={onClose}
    >
      <Pressable
        role="button"
        aria-label={`${name} ${TEXT.CLOSE}`}
        onPress={onClose}
        style={[cls('flx-i'), { cursor: 'auto' }]}
      />
    </Modal>
  );
}
