import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { View } from 'react-native';
import { AutoCompleteHeader } from '../../catalog/AutoCompleteHeader';
import type { SuggestionRecord } from '../../catalog/SuggestionRecord';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { TEXT } from '../../text/TEXT';

interface HeaderProps {
  queryText: string;
  textChanged: (text: string) => void;
  putBack: () => void;
  /** False when the stored backup has gone. */
  isAvailable?: boolean;
  showHeaderInfo?: boolean;
  onAutocompleteSelected: (suggestion: SuggestionRecord, index: number) => void;
  onAutocompleteSubmit: () => void;
  onTypingChange: (isTyping: boolean) => void;
}

export const pickerTitle = (isAvailable: boolean) =>
  isAvailable
    ? TEXT.SUBSTITUTIONS_ACTIONS_SHEET_TITLE
    : TEXT.SUBSTITUTIONS_ACTIONS_SHEET_TITLE_NOT_AVAILABLE;

export function SubstitutionsActionSheetHeader({
  queryText,
  textChanged,
  putBack,
  isAvailable = true,
  showHeaderInfo = true,
  onAutocompleteSelected,
  onAutocompleteSubmit,
  onTypingChange,
}: HeaderProps) {
  // A turn of the phone builds the grid anew, and the field with it: that one goes without a blur.
  useEffect(() => () => onTypingChange(false), [onTypingChange]);

  return (
    <LinearGradient
      pointerEvents="box-none"
      colors={[COLORS.WHITE, COLORS.OPAQUE_BACKGROUND, COLORS.TRANSPARENT]}
      locations={[0.6, 0.85, 1]}
      style={[cls(showHeaderInfo ? 'wp100' : 'wp100 pt2'), OVER]}
    >
      {showHeaderInfo && (
        <View accessible style={cls('gutter-h pb2')}>
          <Heading level={2}>{pickerTitle(isAvailable)}</Heading>
          <Text style={cls('f_b2 GREY_6')}>
            {isAvailable
              ? TEXT.SUBSTITUTIONS_ACTIONS_SHEET_SUBTITLE
              : TEXT.SUBSTITUTIONS_ACTIONS_SHEET_SUBTITLE_NOT_AVAILABLE}
          </Text>
        </View>
      )}
      <AutoCompleteHeader
        query={queryText}
        placeholder={TEXT.SEARCH_BACKUPS_PLACEHOLDER}
        textChanged={textChanged}
        onCancel={putBack}
        submit={onAutocompleteSubmit}
        submitSuggestion={onAutocompleteSelected}
        onFocus={() => onTypingChange(true)}
        onBlur={() => onTypingChange(false)}
        disableFocus
        hideCart
        hideFilterIcon
        hideCategorySuggestions
        hidePopular
        extraScrollHeight={250}
      />
    </LinearGradient>
  );
}

/** The tiles fade as they pass under the header's foot. */
const OVER = { zIndex: 1, paddingBottom: 12, marginBottom: -12 };
