import { type ReactNode, type Ref, use, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  type StyleProp,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextInputSubmitEditingEvent,
  View,
  type ViewStyle,
} from 'react-native';
import { dismissKeyboard } from '../../platform/keyboard';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { LARGEST_TEXT, Text } from '../text/Text';
import { cls } from '../theme/classes';
import { COLORS } from '../theme/colors';
import { frame, LOCKED, NO_RING, selectionColor } from './boxLook';
import { FloatingLabel } from './FloatingLabel';
import { FormLock } from './FormLock';
import { caretAfterMask, type InputMask } from './masks';
import { readEdit, giveName, isDoneWith, KEEPS_FOCUS, showMasked } from './textBox';
import { useValidation } from './useValidation';
import {
  VALIDATION_STEP_BLUR,
  VALIDATION_STEP_FIRST_ENTRY,
  VALIDATION_STEP_FOCUS,
  type Validator,
} from './validators';

export interface FieldHandle {
  isValid: () => boolean;
  /** Says what is wrong as if the field had been left, for a form that waits for one that nobody entered. */
  showFailure: () => void;
  focus: () => void;
  blur: () => void;
}

export interface FloatingLabelInputProps extends Omit<TextInputProps, 'style' | 'ref'> {
  ref?: Ref<FieldHandle>;
  /** As stored, without the mask. */
  value?: string;
  label?: string;
  /** The first that fails is shown, once the field has come far enough. */
  validators?: Validator[];
  onValidationChange?: (validity: { isValid: boolean }) => void;
  mask?: InputMask;
  /** Something known outside, for example from the server, is wrong. It colours the field only. */
  error?: boolean;
  /** Stands at the right end while there is no clear button. */
  actionButton?: ReactNode;
  showClearButtonWithFocus?: boolean;
  showClearButtonWithoutFocus?: boolean;
  lineHeight?: number | null;
  /** Of the whole field, its message included. */
  style?: StyleProp<ViewStyle>;
}

export function FloatingLabelInput({
  ref,
  value = '',
  onChangeText = NOOP,
  label,
  placeholder = '',
  validators = [],
  onValidationChange = NOOP,
  mask,
  error = false,
  actionButton,
  showClearButtonWithFocus = true,
  showClearButtonWithoutFocus = false,
  onFocus = NOOP,
  onBlur = NOOP,
  lineHeight = 22,
  style,
  accessibilityLabel,
  testID,
  ...props
}: FloatingLabelInputProps) {
  const box = useRef<TextInput>(null);
  const edit = useRef<ReturnType<typeof readEdit>>(null);
  const messageId = useId();
  const [isFocused, setIsFocused] = useState(false);
  const { failure, isValid, raiseStep } = useValidation(value, validators, onValidationChange);
  useImperativeHandle(ref, () => ({
    isValid,
    showFailure: () => raiseStep(VALIDATION_STEP_BLUR),
    focus: () => box.current?.focus(),
    blur: () => box.current?.blur(),
  }));

  const name = label ?? placeholder;
  const isWrong = error || !!failure;
  const isLocked = props.editable === false;
  const isBeingSaved = use(FormLock);
  const isClearable =
    value !== '' &&
    !isLocked &&
    ((isFocused && showClearButtonWithFocus) || (!!failure && showClearButtonWithoutFocus));

  function change(typed: string) {
    const stored = mask ? mask.unMask(typed) : typed;
    const shown = mask ? mask.mask(stored) : typed;
    const { caret, isForwards } = edit.current ?? {};
    if (shown !== typed && caret !== undefined && box.current)
      showMasked(box.current, shown, caretAfterMask(typed, caret, shown, isForwards));
    onChangeText(stored);
    raiseStep(VALIDATION_STEP_FIRST_ENTRY);
  }

  function clear() {
    props.onChange?.({ nativeEvent: { text: '' } } as TextInputChangeEvent);
    onChangeText('');
  }

  /** The keyboard goes last: it would bounce if the next field needed it again. */
  function submit(event: TextInputSubmitEditingEvent) {
    props.onSubmitEditing?.(event);
    raiseStep(VALIDATION_STEP_BLUR);
    setTimeout(() => {
      if (box.current?.isFocused()) dismissKeyboard();
    });
  }

  return (
    <View style={[cls('pt2'), style]}>
      <View
        style={[
          cls('flx-row aic br2'),
          isLocked && !isFocused ? LOCKED : frame(isFocused, isWrong),
        ]}
      >
        <TextInput
          maxFontSizeMultiplier={LARGEST_TEXT}
          selectionColor={selectionColor(!!failure)}
          placeholderTextColor={COLORS.GREY_6}
          keyboardAppearance="light"
          {...props}
          editable={!isLocked && !isBeingSaved}
          ref={(input) => {
            box.current = input;
            giveName(input, props.autoComplete);
          }}
          aria-label={accessibilityLabel ?? name}
          aria-invalid={isWrong}
          aria-describedby={failure && messageId}
          importantForAutofill="yes"
          submitBehavior="submit"
          blurOnSubmit={false} // the same for browsers
          placeholder={isFocused ? '' : placeholder}
          value={mask ? mask.mask(value) : value}
          testID={testID}
          style={[
            cls('flx-i ph3 f_b1'),
            cls(isLocked ? 'GREY_6' : 'GREY_9'),
            { ...TEXT_BOX, lineHeight: lineHeight ?? undefined },
          ]}
          onFocus={(event) => {
            onFocus(event);
            setIsFocused(true);
            raiseStep(VALIDATION_STEP_FOCUS);
          }}
          onBlur={(event) => {
            if (!isDoneWith(box.current)) return;
            onBlur(event);
            setIsFocused(false);
            raiseStep(VALIDATION_STEP_BLUR);
          }}
          onKeyPress={(event) => {
            // The caret of a browser's e-mail field can't be put back, so the blank must not get in.
            if (event.nativeEvent.key === ' ' && mask?.unMask(' ') === '') event.preventDefault();
            props.onKeyPress?.(event);
          }}
          onChange={(event) => {
            edit.current = readEdit(event);
            props.onChange?.(event);
          }}
          onChangeText={change}
          onSubmitEditing={submit}
        />
        {isClearable ? <ClearButton isWrong={isWrong} onPress={clear} /> : actionButton}
      </View>
      {name !== '' && (isFocused || value !== '') && (
        <FloatingLabel text={name} color={isWrong ? 'RED' : 'GREY_6'} />
      )}
      {/* The line is kept free, so that nothing moves when a message comes. */}
      {validators.length > 0 && (
        <View aria-live="polite" style={[cls('ph1'), { minHeight: 28, paddingBottom: 6 }]}>
          {failure && (
            <Text
              nativeID={messageId}
              // In a browser the message describes the field, which says its name itself.
              accessibilityLabel={
                Platform.OS === 'web' ? undefined : `${name} input invalid: ${failure.message}`
              }
              testID={testID && `${testID}_message`}
              style={cls('f_b2 RED')}
            >
              {failure.message}
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const TEXT_BOX = {
  ...NO_RING,
  minWidth: 0, // a browser's field insists on room for twenty letters
  minHeight: 44,
  paddingVertical: 10,
  borderRadius: 6, // inside the frame's
  textAlignVertical: 'top',
} as const;

/** Out of the tab order: the keyboard has its own keys for this, and Tab leads on to the next field. */
const ClearButton = ({ isWrong, onPress }: { isWrong: boolean; onPress: () => void }) => (
  <Touchable
    {...KEEPS_FOCUS}
    tabIndex={-1}
    aria-label="Clear input"
    style={cls('pa2')}
    onPress={onPress}
  >
    <Icon name="clear" size={24} color={isWrong ? 'RED' : 'TEAL'} />
  </Touchable>
);
