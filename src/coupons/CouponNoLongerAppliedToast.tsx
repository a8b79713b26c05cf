/*
 * Shows the toast for a coupon that has stopped applying: an alert icon beside one fixed text. The
 * same text is handed over for announcement, so that what is read aloud and what is seen agree.
 */
import { View } from 'react-native';
import { useMount } from '../components/hooks/useMount';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { HAPTIC_TYPE } from '../platform/HAPTIC_TYPE';
import { triggerHaptic } from '../platform/haptics';
import { TEXT } from '../text/TEXT';

export function CouponNoLongerAppliedToast() {
  // Tied to mounting, so drawing the toast again gives no second haptic.
  useMount(() => triggerHaptic(HAPTIC_TYPE.IMPACT_MEDIUM));
  useToastAnnouncement(TEXT.NO_LONGER_APPLIED);
  return (
    <View style={cls('flx-i flx-row aic pl3')}>
      <View style={[cls('jcc aic br3 mr3 bg-YELLOW'), ICON_BOX]}>
        <Icon name={ICONS.ALERT} size={24} color="WHITE" />
      </View>
      <Text style={cls('flx-i f_c2 WHITE')}>{TEXT.NO_LONGER_APPLIED}</Text>
    </View>
  );
}
const ICON_BOX = { width: 20, height: 20 };
