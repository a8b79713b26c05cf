import type { MouseEvent } from 'react';
import type { TextInput } from 'react-native';
import type * as phone from './textBox';

const element = (box: TextInput | null) => box as unknown as HTMLInputElement | null;

export const readEdit: typeof phone.readEdit = ({ nativeEvent }) => {
  const { target, inputType } = nativeEvent as unknown as InputEvent;
  return {
    // An e-mail field has no caret that can be read or set.
    caret: (target as HTMLInputElement).selectionEnd ?? undefined,
    isForwards: inputType === 'deleteContentForward',
  };
};

/** React finds the text already there, so it doesn't send the caret to the end. */
export const showMasked: typeof phone.showMasked = (box, text, caret) => {
  element(box)!.value = text;
  element(box)!.setSelectionRange(caret, caret);
};

export const putCaretAtEnd: typeof phone.putCaretAtEnd = (box) => {
  const field = element(box);
  field?.setSelectionRange(field.value.length, field.value.length);
};

export const isDoneWith: typeof phone.isDoneWith = (box) => document.activeElement !== element(box);

export const staysWithin: typeof phone.staysWithin = (area, { nativeEvent }) => {
  // While another window is in front, the page's active element waits for it to come back.
  const next = (nativeEvent as unknown as FocusEvent).relatedTarget ?? document.activeElement;
  return (area as unknown as HTMLElement | null)?.contains(next as Node) ?? false;
};

export const KEEPS_FOCUS = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

export const giveName: typeof phone.giveName = (box, autoComplete) => {
  if (box && autoComplete && autoComplete !== 'off')
    element(box)!.name = autoComplete.replace(/^(current|new)-/, '');
};
