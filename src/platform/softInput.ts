import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

async function setMode(mode: AndroidSoftInputModes) {
  if (Platform.OS === 'android') KeyboardController.setInputMode(mode);
  return null;
}
/** What Android's window does when the keyboard opens: shrink, or move up until the field shows. */
export const androidSoftInput = {
  toResize: () => setMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE),
  toPan: () => setMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN),
};

let screensInFront = 0;
let pans = false;
/** Between two such screens neither may be in front for a moment, so the last word counts. */
const settle = () =>
  queueMicrotask(() => {
    if (pans === screensInFront > 0) return;
    pans = !pans;
    (pans ? androidSoftInput.toPan() : androidSoftInput.toResize()).catch(NOOP);
  });

/** The window pans while a screen that calls this is in front. */
export function useAndroidSoftInputOnNavigation() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    screensInFront++;
    settle();
    return () => {
      screensInFront--;
      settle();
    };
  }, [isFocused]);
}
