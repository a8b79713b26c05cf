import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { setFocus } from '../accessibility/setFocus';
import { LARGEST_TEXT } from '../text/Text';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import { NO_RING } from './boxLook';
import { isDoneWith } from './textBox';

export interface SearchInputHandle {
  focus: () => void;
  blur: () => void;
  /** Brings a screen reader here. On a phone that opens no keyboard. */
  pointOut: () => void;
}
export interface SearchInputProps extends Omit<TextInputProps, 'ref' | 'style'> {
  ref?: Ref<SearchInputHandle>;
  label?: string;
  style?: StyleProp<TextStyle>;
}

/** The text inside a search field. A search is sent by the keyboard, which then closes. */
export function SearchInput({ ref, label, onBlur, style, ...props }: SearchInputProps) {
  const box = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({
    focus: () => box.current?.focus(),
    blur: () => box.current?.blur(),
    pointOut: () => setFocus(box),
  }));
  return (
    <TextInput
      maxFontSizeMultiplier={LARGEST_TEXT}
      selectionColor={COLORS.BLUE}
      autoComplete="off"
      {...props}
      ref={box}
      role="searchbox"
      aria-label={props.accessibilityLabel ?? label ?? props.placeholder}
      maxLength={75}
      returnKeyType="search"
      submitBehavior="blurAndSubmit"
      autoCapitalize="none"
      selectTextOnFocus={false}
      showSoftInputOnFocus
      keyboardAppearance="light"
      style={[cls('f_b1 GREY_9'), TEXT_BOX, style]}
      onBlur={(event) => {
        if (isDoneWith(box.current)) onBlur?.(event);
      }}
    />
  );
}
/** A browser's own least width would push what stands beside it out of the bar. */
const TEXT_BOX = { ...NO_RING, minWidth: 0, height: 40, lineHeight: 22, paddingVertical: 0 };
