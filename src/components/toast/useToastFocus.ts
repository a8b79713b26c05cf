import type { ViewProps } from 'react-native';

/** Properties for the frame of a toast, by which it gives up the focus when it goes. Phones do that by themselves. */
export const useToastFocus = (_visible: boolean): ViewProps => ({});
