/*
 * Draws a controlled text box in a frame that shows focus, with an optional label on its edge and
 * a counter below. The caller owns the text: an edit goes out through `onChangeText` and is
 * counted once it comes back as `value`. Focus is kept here as well, set by the box's events and
 * by the handle's two methods. A value longer than `maxLength` reads as 0 left, not as a negative
 * number.
 */
import { type Ref, use, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { useMount } from '../hooks/useMount';
import { LARGEST_TEXT, Text } from '../text/Text';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import { frame, NO_RING, selectionColor } from './boxLook';
import { FloatingLabel } from './FloatingLabel';
import { FormLock } from './FormLock';
import { isDoneWith, putCaretAtEnd } from './textBox';

/**
 * Left out of `ViewProps` and picked from `TextInputProps`, so a name that both know has the box's
 * type.
 */
type OfTheBox =
  | 'value'
  | 'onChangeText'
  | 'maxLength'
  | 'placeholder'
  | 'autoFocus'
  | 'onFocus'
  | 'onBlur';

/** What is not for the text box goes to the container. */
interface MultilineTextInputProps
  extends Omit<ViewProps, 'ref' | OfTheBox>, Pick<TextInputProps, OfTheBox> {
  /**
   * Gets a handle with these two methods, not the native text box.
   */
  ref?: Ref<{ focus: () => void; blur: () => void }>;
  /**
   * Also the spoken name, unless `accessibilityLabel` is given; without either, `placeholder` is
   * spoken.
   */
  label?: string;
  /** Shows the label on the edge of the box, at all times. */
  showHelperText?: boolean;
  /**
   * Goes to the frame around the text box, while `style` goes to the outermost view.
   */
  inputStyle?: StyleProp<ViewStyle>;
}

/** Free text of several lines. With a `maxLength` it counts down. */
export function MultilineTextInput({
  ref,
  value = '',
  onChangeText,
  maxLength,
  label,
  showHelperText = false,
  placeholder = '',
  accessibilityLabel = label ?? placeholder,
  autoFocus,
  onFocus,
  onBlur,
  inputStyle,
  testID,
  style,
  ...props
}: MultilineTextInputProps) {
  const isBeingSaved = use(FormLock);
  const box = useRef<TextInput>(null);
  // Links the counter to the box, so that a screen reader can read it as the description. Without
  // a limit the link is left out, as there is no counter to point to.
  const counterId = useId();
  const [isFocused, setIsFocused] = useState(false);
  // The ref is filled by the time this runs. It runs once, so a later `value` doesn't move the
  // caret from here.
  useMount(() => putCaretAtEnd(box.current));
  useImperativeHandle(ref, () => ({
    focus() {
      // Set here too, so the frame doesn't wait for the box's own focus event.
      setIsFocused(true);
      box.current?.focus();
    },
    blur() {
      setIsFocused(false);
      box.current?.blur();
    },
  }));
  return (
    <View {...props} style={[cls('flx-i pt2'), style]}>
      <View style={[cls('br2'), frame(isFocused), inputStyle]}>
        <TextInput
          maxFontSizeMultiplier={LARGEST_TEXT}
          ref={box}
          multiline
          value={value}
          editable={!isBeingSaved}
          onChangeText={onChangeText}
          maxLength={maxLength}
          placeholder={placeholder}
          placeholderTextColor={COLORS.GREY_6}
          autoFocus={autoFocus}
          aria-label={accessibilityLabel}
          aria-describedby={maxLength === undefined ? undefined : counterId}
          selectionColor={selectionColor()}
          underlineColorAndroid="transparent"
          testID={testID}
          style={[cls('flx-g-1 ph3 pv2 f_b1 GREY_9'), TEXT_BOX]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // Not every blur ends the visit. Until `isDoneWith` agrees, the frame stays as focused
            // and the caller's `onBlur` isn't called.
            if (!isDoneWith(box.current)) return;
            setIsFocused(false);
            onBlur?.(event);
          }}
        />
      </View>
      {showHelperText && <FloatingLabel text={label ?? placeholder} color="GREY_6" />}
      {maxLength !== undefined && (
        <Text nativeID={counterId} testID="characters_left" style={cls('asfe mt1 f_l GREY_6')}>
          {value
            ? format(TEXT.CHARACTERS_LEFT_TEXT, Math.max(0, maxLength - value.length))
            : format(TEXT.MAX_CHARACTERS_TEXT, maxLength)}
        </Text>
      )}
    </View>
  );
}

/**
 * Comes after the classes in the style list, so its entries win over theirs. Android would centre
 * the text vertically in the 80 high box without `textAlignVertical`.
 */
const TEXT_BOX = {
  ...NO_RING,
  minHeight: 80,
  textAlignVertical: 'top',
  // Browsers would scroll in a box of two lines; phones let it grow by themselves.
  fieldSizing: 'content',
} as const;
