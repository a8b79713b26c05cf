import { useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform, TextInput, type View } from 'react-native';

/** Lets the screen reader say a text. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Tells of each announcement that was spoken to its end, on iPhones only. Gives a function that ends it. */
export function onAnnouncementEnd(listener: (text: string) => void) {
  const subscription = AccessibilityInfo.addEventListener(
    'announcementFinished',
    ({ announcement, success }) => success && listener(announcement),
  );
  return () => subscription.remove();
}

/** Moves the screen reader to an element, but never away from a field that is being filled in. */
export function moveFocus(view: View | null) {
  if (view && !TextInput.State.currentlyFocusedInput()) {
    AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }
}

/** Android's own record of a press, which the screen reader answers with the new state. */
export function reportPress(view: View | null) {
  if (Platform.OS === 'android' && view) AccessibilityInfo.sendAccessibilityEvent(view, 'click');
}

let isReaderOn: boolean | undefined;
const follow = (listener: () => void) => {
  const tell = (isOn: boolean) => {
    isReaderOn = isOn;
    listener();
  };
  // Every time: it may have been switched while nobody listened.
  void AccessibilityInfo.isScreenReaderEnabled().then(tell);
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', tell);
  return () => subscription.remove();
};
/** Whether a screen reader runs; undefined until the system has said so. */
export const useIsScreenReaderOn = () => useSyncExternalStore(follow, () => isReaderOn);
