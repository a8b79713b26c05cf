import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '../components/buttons/Touchable';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { frame } from '../components/inputs/boxLook';
import { SearchInput, type SearchInputProps } from '../components/inputs/SearchInput';
import { KEEPS_FOCUS } from '../components/inputs/textBox';
import { HeaderBackButton } from '../components/page-header/HeaderBackButton';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { COLORS } from '../components/theme/colors';
import { Platform } from '../platform/Platform';

interface SearchBarProps extends Omit<SearchInputProps, 'style'> {
  /** Only looks like a field: the whole bar is a button that opens the search elsewhere. */
  asButton?: boolean;
  onPress?: () => void;
  /** Stands in place of the magnifier. */
  showBackButton?: boolean;
  goBack?: () => void;
  /** Gives the field the focus again after it was cleared. */
  focusInput?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The search field of the app. `ref` reaches the text in it. */
export function SearchBar({
  asButton = false,
  onPress,
  showBackButton = false,
  goBack = NOOP,
  focusInput = NOOP,
  style,
  ...input
}: SearchBarProps) {
  const { value = '', placeholder = '', label, onChangeText = NOOP, onFocus, onBlur } = input;
  const [hasFocus, setHasFocus] = useState(false);
  const isFocused = hasFocus && !asButton;

  // The field reaches under the magnifier, so that a press there is one on the field.
  const inset = { paddingLeft: showBackButton ? 0 : 40 };

  const clear = () => {
    onChangeText('');
    focusInput();
  };
  return (
    <View
      style={[
        cls('flx-row aic br5'),
        frame(isFocused),
        cls(isFocused ? 'bg-WHITE' : 'bg-GREY_05'),
        asButton && RAISED,
        style,
      ]}
    >
      {asButton && (
        <Touchable
          aria-label={input.accessibilityLabel ?? label ?? placeholder}
          style={cls('absolute-fill br5')}
          onPress={onPress}
        />
      )}
      {showBackButton && (
        <HeaderBackButton iconName={ICONS.SEARCH_ARROW_LEFT} size={16} onPress={goBack} />
      )}
      <View
        aria-hidden={asButton}
        pointerEvents={asButton ? 'none' : 'auto'}
        style={cls('flx-i jcc')}
      >
        {!showBackButton && (
          <View pointerEvents="none" style={cls('absolute left-3')}>
            <Icon name={ICONS.SEARCH} color="GREY_6" />
          </View>
        )}
        {asButton ? (
          <View style={[cls('jcc'), { minHeight: 40 }, inset]}>
            <Text numberOfLines={1} style={cls(value ? 'f_b1 GREY_9' : 'f_b1 GREY_6')}>
              {value || placeholder}
            </Text>
          </View>
        ) : (
          <SearchInput
            {...input}
            value={value}
            style={[inset, ENDS_IN_DOTS]}
            placeholderTextColor={COLORS.GREY_6}
            onFocus={(event) => {
              setHasFocus(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setHasFocus(false);
              onBlur?.(event);
            }}
          />
        )}
      </View>
      {value !== '' && (
        <Touchable
          {...KEEPS_FOCUS}
          tabIndex={asButton ? 0 : -1}
          aria-label="Clear input"
          style={cls('ph3 pv2')}
          onPress={clear}
        >
          <Icon name={ICONS.CLEAR} color={isFocused ? 'TEAL' : 'GREY_6'} />
        </Touchable>
      )}
    </View>
  );
}
/** A browser would cut a long store's name in the middle of a letter. */
const ENDS_IN_DOTS = Platform.OS === 'web' && ({ textOverflow: 'ellipsis' } as object);
const RAISED = { ...cls('layer_1 bg-GREY_05'), borderColor: COLORS.TRANSPARENT };
