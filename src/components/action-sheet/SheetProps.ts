import type { ReactNode, Ref } from 'react';
import type { LayoutAnimationConfig } from 'react-native';
import type { ActionSheetHandle } from './ActionSheetHandle';

/** What all forms of the sheet take; everything else goes to what scrolls in them. */
export interface SheetProps {
  ref?: Ref<ActionSheetHandle>;
  /** What a screen reader calls the sheet; its first heading, if left out. */
  name?: string;
  /** Lies on top of the content and moves the sheet at any time. */
  header?: ReactNode;
  /** Stays at the bottom of the screen, over the card. */
  footer?: ReactNode;
  gradientFooter?: boolean;
  /** The card follows a finger, if `allowEscape` holds as well. */
  allowGestures?: boolean;
  /** Shows the grab bar; a press beside the sheet closes it. The back key always does. */
  allowEscape?: boolean;
  /** Called at once when a press beside the sheet closes it. */
  onDismiss?: () => void;
  openFull?: boolean;
  /** Never full, but for the keyboard. */
  preventFull?: boolean;
  /** Opens this high instead of as high as its content. */
  smallHeight?: number;
  /** Whenever it comes to rest elsewhere it returns to where it opened. */
  ignorePreviousSnapPosition?: boolean;
  noHeaderShadow?: boolean;
  /** Points that a finger must move further than usual before the card follows. */
  minDistance?: number;
  /** What `animateNextTransition()` does to the content. */
  transition?: LayoutAnimationConfig;
}
export interface ListSheetProps extends SheetProps {
  /** Shows a spinner in place of the list. */
  isLoading?: boolean;
}
