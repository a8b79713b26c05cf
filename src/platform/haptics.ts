import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';
import { Platform } from 'react-native';
import { HAPTIC_TYPE, type HapticType } from './HAPTIC_TYPE';

const IOS: Record<HapticType, () => Promise<void>> = {
  selection: selectionAsync,
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};
/** These obey the system's setting for touch feedback; the others would vibrate all the same. */
const ANDROID: Record<HapticType, AndroidHaptics> = {
  selection: AndroidHaptics.Clock_Tick,
  impactLight: AndroidHaptics.Virtual_Key,
  impactMedium: AndroidHaptics.Keyboard_Tap,
  impactHeavy: AndroidHaptics.Context_Click,
  notificationSuccess: AndroidHaptics.Confirm,
  notificationWarning: AndroidHaptics.Long_Press,
  notificationError: AndroidHaptics.Reject,
};

/** A short touch for the finger; without an engine for it nothing happens. */
export function triggerHaptic(type: HapticType = HAPTIC_TYPE.IMPACT_MEDIUM) {
  const played =
    Platform.OS === 'android' ? performAndroidHapticsAsync(ANDROID[type]) : IOS[type]();
  played.catch(NOOP);
}
