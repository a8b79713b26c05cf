import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useState } from 'react';
import { type TextInputKeyPressEvent, View } from 'react-native';
import { SearchBar } from '../../catalog/SearchBar';
import { TEXT_BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { TextButton } from '../../components/buttons/TextButton';
import type { SearchInputHandle } from '../../components/inputs/SearchInput';
import { KEEPS_FOCUS } from '../../components/inputs/textBox';
import { COLUMN } from '../../components/page/PageContext';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { TEXT } from '../../text/TEXT';

interface BuyAgainSearchRowProps {
  field: Ref<SearchInputHandle>;
  text: string;
  onChangeText: (text: string) => void;
  onCancel: () => void;
  isEditing: boolean;
  onToggleEditing: () => void;
}

/** Stays above the list, whose rows fade as they go under it. */
export function BuyAgainSearchRow({
  field,
  text,
  onChangeText,
  onCancel,
  isEditing,
  onToggleEditing,
}: BuyAgainSearchRowProps) {
  const [isTyping, setIsTyping] = useState(false);
  // One button for all three: the Tab key, which ends the typing, must still find it.
  const button = isTyping ? CANCEL : isEditing ? DONE : EDIT;
  const press = () => {
    expectStrayTap(); // the next of the three lies under the finger
    if (isTyping) onCancel();
    else onToggleEditing();
  };
  const cancelOnEscape = ({ nativeEvent: { key } }: TextInputKeyPressEvent) => {
    if (key === 'Escape') onCancel();
  };
  return (
    <LinearGradient colors={[COLORS.WHITE, COLORS.TRANSPARENT]} locations={[0.85, 1]} style={OVER}>
      <View style={[cls('flx-row aic gutter'), COLUMN]}>
        <SearchBar
          ref={field}
          value={text}
          placeholder={TEXT.BUY_AGAIN_SEARCH_PLACEHOLDER}
          onChangeText={onChangeText}
          onKeyPress={cancelOnEscape}
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          style={cls('flx-i')}
        />
        <TextButton {...button} onPress={press} style={[cls('jcc ml2'), BUTTON]} />
      </View>
    </LinearGradient>
  );
}

const CANCEL = {
  ...KEEPS_FOCUS,
  text: TEXT.BUY_AGAIN_CANCEL,
  type: TEXT_BUTTON_VARIANTS.SECONDARY,
};
const EDIT = { text: TEXT.BUY_AGAIN_EDIT, accessibilityLabel: TEXT.BUY_AGAIN_EDIT_A11Y_LABEL };
const DONE = { text: TEXT.BUY_AGAIN_DONE, accessibilityLabel: TEXT.BUY_AGAIN_DONE_A11Y_LABEL };
const OVER = { zIndex: 1, marginBottom: -12 };
/** Room for the longest of its texts, so that the field keeps its width. */
const BUTTON = { minWidth: 52 };
