import type { ReactNode } from 'react';
import { InputAccessoryView, Keyboard, Platform } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

export const dismissKeyboard = () => Keyboard.dismiss();

/** Lies on top of the keyboard while a field is focused that names its `nativeID`. Only iOS has such a place. */
export const KeyboardAccessory = Platform.OS === 'ios' ? InputAccessoryView : () => null;

/** Lifts what stands at the lower edge of a page above the keyboard, but for the last `spare` points. */
export const AboveKeyboard = ({ spare, children }: { spare: number; children: ReactNode }) => (
  <KeyboardStickyView offset={{ opened: spare }}>{children}</KeyboardStickyView>
);
