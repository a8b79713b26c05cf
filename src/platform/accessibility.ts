import { AccessibilityInfo, Platform, type View } from 'react-native';

/** Lets the screen reader say a text. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Android's own record of a press, which the screen reader answers with the new state. */
export function reportPress(view: View | null) {
  if (Platform.OS === 'android' && view) AccessibilityInfo.sendAccessibilityEvent(view, 'click');
}
