import type { ComponentType, Ref } from 'react';
import { ActionSheet, type ActionSheetProps } from '../action-sheet/ActionSheet';
import type { ActionSheetHandle } from '../action-sheet/ActionSheetHandle';
import { Modal, type ModalProps } from './Modal';

/** Whatever either of the two understands; the other ignores it. */
type WrapperProps = Omit<ActionSheetProps, 'ref' | 'style'> &
  Omit<ModalProps, 'ref' | 'style' | keyof ActionSheetProps> & { ref?: Ref<ActionSheetHandle> };

/** What a screen for phones and tablets draws its content in, and the name that this gives the screen. */
export const getWrapperComponent = (name = ''): [ComponentType<WrapperProps>, string] =>
  isTablet
    ? [Modal as ComponentType<WrapperProps>, `${name}Modal`]
    : [ActionSheet as ComponentType<WrapperProps>, `${name}ActionSheet`];
