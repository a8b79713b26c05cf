import type { BlurEvent, TextInput, TextInputChangeEvent, View } from 'react-native';

/** Where the caret stands after an edit. Phones report it with every change, though the types don't say so. */
export const readEdit = (event: TextInputChangeEvent) => ({
  caret: (event.nativeEvent as { selection?: { end: number } }).selection?.end,
  isForwards: false,
});

/** Puts the caret into a text that a mask has rewritten, once the text is there. */
export function showMasked(box: TextInput, _text: string, caret: number) {
  requestAnimationFrame(() => box.setSelection(caret, caret));
}

/** For a box that opens with a text in it. Only a browser would begin in front of that text. */
export const putCaretAtEnd = (_box: TextInput | null) => {};

/** Is the field done with, or does it only wait for its window to come back? */
export const isDoneWith = (_box: TextInput | null) => true;

/** Does the focus that something has lost stay inside `area`? Only the Tab key of a browser moves it so. */
export const staysWithin = (_area: View | null, _event: BlurEvent) => false;

/** For buttons inside a field: pressing them leaves the focus where it is. */
export const KEEPS_FOCUS = {};

/** Browsers and password managers know a field by its name, too. */
export const giveName = (_box: TextInput | null, _autoComplete?: string) => {};
