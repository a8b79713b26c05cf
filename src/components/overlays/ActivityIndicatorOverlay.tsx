import { use, useEffect } from 'react';
import { ActivityIndicator, Modal, View } from 'react-native';
import { onBackButtonAboveScreens } from '../../platform/backButton';
import { AccessibilityContext } from '../accessibility/AccessibilityContext';
import { Text } from '../text/Text';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import { useIsLasting } from './useIsLasting';

/**
 * Lies over the whole screen, and keeps even the back key, while something has to end first. Whoever waits for an
 * answer that is long in coming may leave.
 */
export function ActivityIndicatorOverlay({ visible: isBusy = false, textContent = 'Loading' }) {
  const isLasting = useIsLasting(isBusy);
  const visible = isBusy && !isLasting;
  useEffect(() => (visible ? onBackButtonAboveScreens(NOOP) : undefined), [visible]);
  // A screen that opened under it has never had the focus.
  const { focus } = use(AccessibilityContext);
  useEffect(() => (visible ? focus : undefined), [visible, focus]);
  if (!visible) return null; // at once: a browser's modal gives the focus back when it goes
  return (
    // Without its orientations an iPhone held sideways would turn the app upright.
    <Modal transparent supportedOrientations={['portrait', 'landscape']} onRequestClose={NOOP}>
      <View style={cls('flx-i jcc aic')}>
        <View style={cls('jcc aic pa4 min-h5 min-w5 max-wp80 br2 bg-OPAQUE_BLACK')}>
          <ActivityIndicator size="large" color={COLORS.WHITE} />
          <Text style={cls('tc mt2 f_c2 WHITE')}>{textContent}</Text>
        </View>
      </View>
    </Modal>
  );
}
