import { useRef } from 'react';
import type { View } from 'react-native';

/** A ref for what holds a card above the screen; phones know by themselves what it is. */
export const useDialogRef = (_name?: string) => useRef<View>(null);
