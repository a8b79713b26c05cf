import { View } from 'react-native';
import { getTrackingLocation } from '../../analytics/getTrackingLocation';
import { useTrack } from '../../analytics/useTrack';
import { AUTOCOMPLETE } from '../../analytics/vocabulary';
import { IconButton } from '../../components/buttons/IconButton';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { withHaptic } from '../../components/buttons/withHaptic';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { Icon, type IconName } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { cls } from '../../components/theme/classes';
import { useCurrentContext } from '../../shopping/useCurrentContext';
import { format } from '../../text/format';
import { SEARCH_A11Y } from '../../text/SEARCH_A11Y';
import { isPopular, type SuggestionRecord } from '../SuggestionRecord';
import { SuggestionTermText } from './SuggestionTermText';

export interface SuggestionActions {
  onPick: (suggestion: SuggestionRecord, index: number) => void;
  /** Its term becomes the text of the field. */
  onAdopt: (term: string) => void;
  onDelete: (suggestion: SuggestionRecord) => void;
}
interface AutoCompleteSuggestionProps extends SuggestionActions {
  suggestion: SuggestionRecord;
  /** Within its section. */
  index: number;
  text: string;
}

export function AutoCompleteSuggestion(props: AutoCompleteSuggestionProps) {
  const { suggestion, index, text, onPick, onAdopt, onDelete } = props;
  const { term } = suggestion;
  const { currentContext } = useCurrentContext();
  const track = useTrack();
  const report = (event: (typeof AUTOCOMPLETE)[keyof typeof AUTOCOMPLETE]) =>
    track(event, {
      location: getTrackingLocation(currentContext),
      autocomplete_type: text ? 'fragment' : 'zkws',
      input_term: text,
      autocomplete_index: index,
      search_suggestion: term,
    });
  useEffectWithPrevious(
    () => report(AUTOCOMPLETE.SUGGESTION_VIEWED),
    [currentContext, text, index, term],
  );

  return (
    <View style={cls('flx-row')}>
      <TouchableBackgroundOverlay
        aria-label={format(SEARCH_A11Y.SUGGESTED_SEARCH, term)}
        style={[cls('flx-i flx-row aic pl3 pv1 br2'), { minHeight: 44 }]}
        onPress={() => {
          report(AUTOCOMPLETE.SUGGESTION_CLICKED);
          onPick(suggestion, index);
        }}
      >
        <Icon name={iconOf(suggestion, text)} color="GREY_6" style={cls('mr3')} />
        <SuggestionTermText term={term} text={text} />
      </TouchableBackgroundOverlay>
      {isPopular(suggestion) ? (
        // The field may hold just that already.
        term !== text && (
          <IconButton
            {...END_BUTTON}
            iconName="auto_complete_arrow"
            aria-label={format(SEARCH_A11Y.UPDATE_QUERY, term)}
            onPress={() => onAdopt(term)}
          />
        )
      ) : (
        <IconButton
          {...END_BUTTON}
          iconName={ICONS.CLOSE}
          aria-label={format(SEARCH_A11Y.CLEAR_SEARCH_TERM, term)}
          onPress={withHaptic(() => onDelete(suggestion))}
        />
      )}
    </View>
  );
}
const END_BUTTON = { size: 16, iconColor: 'GREY_6', style: cls('jcc ph3 br2') } as const;

function iconOf({ type }: SuggestionRecord, text: string): IconName {
  if (type === 'personalized_recent') return 'search_history_auto';
  if (type === 'personalized_popular') return ICONS.STAR;
  return text ? ICONS.SEARCH : 'fire';
}
