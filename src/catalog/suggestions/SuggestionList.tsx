import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextButton } from '../../components/buttons/TextButton';
import { KEEPS_FOCUS } from '../../components/inputs/textBox';
import { useFullHeight } from '../../components/layout/useFullHeight';
import { KeyboardAwareSectionList } from '../../components/lists/KeyboardAwareSectionList';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { AUTOCOMPLETE_HEADERS, HEADER_HEIGHT } from '../../config/constants';
import { Platform } from '../../platform/Platform';
import { useKeyboardHeight } from '../../platform/useKeyboardHeight';
import { TEXT } from '../../text/TEXT';
import type { SuggestionLists } from '../SuggestionRecord';
import { AutoCompleteSuggestion, type SuggestionActions } from './AutoCompleteSuggestion';

interface SuggestionListProps extends SuggestionActions {
  suggestions: SuggestionLists;
  text: string;
  extraScrollHeight: number;
  fillsWindow: boolean;
  onClearHistory: () => void;
}

const SECTIONS = [
  { key: 'personalized_recent', title: AUTOCOMPLETE_HEADERS.PERSONALIZED_RECENT },
  { key: 'personalized_popular', title: AUTOCOMPLETE_HEADERS.PERSONALIZED_POPULAR },
  { key: 'standard', title: AUTOCOMPLETE_HEADERS.STANDARD },
] as const;
const HISTORY_WORTH_CLEARING = 5;

/** The section under which the history can be cleared: the last of the customer's own. */
function endOfHistory({ personalized_recent, personalized_popular }: SuggestionLists) {
  if (personalized_recent.length + personalized_popular.length < HISTORY_WORTH_CLEARING) return;
  return personalized_popular.length ? 'personalized_popular' : 'personalized_recent';
}

export function SuggestionList({
  suggestions,
  text,
  extraScrollHeight,
  fillsWindow,
  onClearHistory,
  ...actions
}: SuggestionListProps) {
  const height = useFullHeight() - useSafeAreaInsets().top - HEADER_HEIGHT;
  const keyboardHeight = useKeyboardHeight();
  // Its lower end lies behind the tab bar or outside a sheet. Phones add the room for their keyboard by themselves.
  const hidden = extraScrollHeight + (Platform.OS === 'web' ? keyboardHeight : 0);
  return (
    <View
      {...KEEPS_FOCUS}
      style={[cls('bg-WHITE'), fillsWindow ? { height } : { maxHeight: height }]}
    >
      <KeyboardAwareSectionList
        testID="search-suggestions"
        sections={SECTIONS.map((section) => ({ ...section, data: suggestions[section.key] }))}
        keyExtractor={({ type, term }) => `${type}-${term}`}
        initialNumToRender={24}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        extraScrollHeight={extraScrollHeight}
        style={Platform.OS === 'web' && ({ scrollPaddingBottom: hidden } as object)}
        contentContainerStyle={[cls('pt2 ph1'), { paddingBottom: hidden }]}
        renderSectionHeader={({ section: { title, data } }) =>
          text || !data.length ? null : (
            <Heading level={2} style={cls('ph3 pt3 pb1 f_c2')}>
              {title}
            </Heading>
          )
        }
        renderItem={({ item, index }) => (
          <AutoCompleteSuggestion {...actions} suggestion={item} index={index} text={text} />
        )}
        renderSectionFooter={({ section }) =>
          section.key === endOfHistory(suggestions) ? (
            <TextButton
              text={TEXT.VIEW_SEARCH_CLEAR_HISTORY_BUTTON_TEXT}
              style={cls('asfs pa3 br2')}
              onPress={onClearHistory}
            />
          ) : null
        }
      />
    </View>
  );
}
