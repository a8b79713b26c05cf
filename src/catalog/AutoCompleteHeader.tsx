import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { expectStrayTap } from '../components/buttons/isStrayTap';
import type { SearchInputHandle } from '../components/inputs/SearchInput';
import { KEEPS_FOCUS } from '../components/inputs/textBox';
import { HeaderTextButton } from '../components/page-header/HeaderButton';
import { cls } from '../components/theme/classes';
import { HEADER_HEIGHT } from '../config/constants';
import { pushAndWait } from '../navigation/NavigationService';
import type { PromotionRecord } from '../products/PromotionRecord';
import { SmallPromoProgressCard } from '../promotions/SmallPromoProgressCard';
import { TEXT } from '../text/TEXT';
import { plainTerm } from './plainTerm';
import { SearchBar } from './SearchBar';
import { getType, type SuggestionRecord } from './SuggestionRecord';
import {
  SearchHeaderButtons,
  type SearchHeaderButtonsProps,
} from './suggestions/SearchHeaderButtons';
import { SuggestionList } from './suggestions/SuggestionList';
import { useAutoComplete } from './suggestions/useAutoComplete';
import { useFieldFocus } from './suggestions/useFieldFocus';

interface AutoCompleteHeaderProps extends SearchHeaderButtonsProps {
  /** `focus` brings a screen reader to the field. */
  ref?: Ref<{ focus: () => void }>;
  /** The text of the field. */
  query?: string;
  textChanged?: (text: string) => void;
  /** The text was sent from the keyboard. It holds more than blanks. */
  submit: () => void;
  submitSuggestion: (suggestion: SuggestionRecord, index: number) => void;
  progressoPromotion?: PromotionRecord | false;
  hasBackButton?: boolean;
  goBack?: () => void;
  /** Closes more than the suggestions: gives the field its former text, or leaves a screen that is there for typing. */
  onCancel: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  placeholder?: string;
  label?: string;
  /** Leaves the focus alone when the screen comes to the front, whatever the route's `autoFocus` says. */
  disableFocus?: boolean;
  hideCategorySuggestions?: boolean;
  /** No suggestions until something is typed. */
  hidePopular?: boolean;
  /** How much of the suggestions' lower end may be covered. */
  extraScrollHeight?: number;
  /** The suggestions take the rest of the window, however few they are. */
  useMinWindowHeight?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The field in which products are searched, with suggestions while the customer types. Its owner opens the search. */
export function AutoCompleteHeader({
  ref,
  query = '',
  textChanged = NOOP,
  submit,
  submitSuggestion,
  progressoPromotion,
  hasBackButton = false,
  goBack,
  onCancel,
  onFocus = NOOP,
  onBlur = NOOP,
  placeholder,
  label,
  disableFocus = false,
  hideCategorySuggestions = false,
  hidePopular = false,
  extraScrollHeight = 100,
  useMinWindowHeight: fillsWindow = true,
  children,
  style,
  ...buttons
}: AutoCompleteHeaderProps) {
  const field = useRef<SearchInputHandle>(null);
  const area = useRef<View>(null);
  const typing = useFieldFocus({ field, area, disableFocus, onFocus, onBlur });
  const text = plainTerm(query);
  const { suggestions, suggestedFor, abandon, engage, deleteSuggestion, deleteRecents } =
    useAutoComplete({
      text,
      isTyping: typing.isFocused,
      standardOnly: hideCategorySuggestions,
    });
  const isListWanted = !hidePopular || (text !== '' && suggestedFor !== '');
  useImperativeHandle(ref, () => ({ focus: () => field.current?.pointOut() }));
  const focusInput = () => field.current?.focus();

  const submitText = () => {
    typing.close();
    if (!text) return;
    abandon();
    engage();
    submit();
  };
  const cancel = () => {
    expectStrayTap(); // the cart button takes its place
    typing.close();
    abandon();
    onCancel();
  };
  const pick = (suggestion: SuggestionRecord, index: number) => {
    typing.close();
    engage(suggestion);
    submitSuggestion(suggestion, index);
  };
  // The pressed row may go: a browser's focus would go with it, and another row's cross comes under the finger.
  const leaveRow = () => {
    expectStrayTap();
    focusInput();
  };
  const adopt = (term: string) => {
    textChanged(term);
    leaveRow();
  };
  const forget = (suggestion: SuggestionRecord) => {
    deleteSuggestion(suggestion.term, getType(suggestion));
    leaveRow();
  };
  const clearHistory = async () => {
    if (await typing.stayDuring(() => pushAndWait('ClearSearchHistoryModal'))) deleteRecents();
  };

  return (
    <View style={style}>
      <View ref={area} onBlur={typing.handleBlur}>
        <View style={cls('flx-row aic pl3 pb2')}>
          <SearchBar
            ref={field}
            value={query}
            label={label}
            placeholder={placeholder}
            autoCorrect={false}
            enablesReturnKeyAutomatically
            showBackButton={hasBackButton && !typing.isFocused}
            goBack={goBack}
            focusInput={focusInput}
            style={cls('flx-i')}
            onChangeText={textChanged}
            onSubmitEditing={submitText}
            onFocus={typing.handleFocus}
            onBlur={typing.handleBlur}
          />
          <View style={[cls('flx-row aic min-w3'), { height: HEADER_HEIGHT }]}>
            {typing.isFocused ? (
              <HeaderTextButton {...KEEPS_FOCUS} onPress={cancel}>
                {TEXT.VIEW_SEARCH_AUTOCOMPLETE_CANCEL}
              </HeaderTextButton>
            ) : (
              <SearchHeaderButtons {...buttons} />
            )}
          </View>
        </View>
        {typing.isFocused && isListWanted && (
          <SuggestionList
            suggestions={suggestions}
            text={suggestedFor}
            extraScrollHeight={extraScrollHeight}
            fillsWindow={fillsWindow}
            onPick={pick}
            onAdopt={adopt}
            onDelete={forget}
            onClearHistory={() => void clearHistory()}
          />
        )}
      </View>
      {children}
      {progressoPromotion && <SmallPromoProgressCard promotion={progressoPromotion} />}
    </View>
  );
}
