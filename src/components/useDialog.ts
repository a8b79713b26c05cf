import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Makes a card above the screen a dialog for keyboard and screen reader; phones do that by themselves. */
export function useDialog(_card: RefObject<View | null>, _name?: string) {}
