import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { request } from '../../net/fetchWithAuth';
import type { RequestConfig } from '../../net/RequestConfig';
import { onNetworkReturn } from '../../platform/onNetworkReturn';
import { useContextParams } from '../../shopping/useContextParams';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { getTerms, groupSuggestions, type SuggestionRecord } from '../SuggestionRecord';
import { AutocompleteEndpointCreators as requests } from './AutocompleteEndpointCreators';

const NONE = { text: '', suggestions: groupSuggestions([]) };

const report = (config: RequestConfig) => void request(config).catch(NOOP);
/** Suggestions for another text are no part of the report: those for this one were still on their way. */
const reportAbandoned = (text: string, shown: typeof NONE) =>
  report(requests.abandon(text, shown.text === text ? getTerms(shown.suggestions) : []));

interface AutoComplete {
  text: string;
  /** Only then is a changed text one that the customer has typed over. */
  isTyping: boolean;
  standardOnly: boolean;
}

/** The suggestions for a text, and the reports of what became of them. No failure reaches the customer. */
export function useAutoComplete({ text, isTyping, standardOnly }: AutoComplete) {
  const { store_id } = useGroceryStore().store;
  const { store_location_id } = useContextParams();
  const [shown, setShown] = useState(NONE);
  const [turn, setTurn] = useState(0);
  const askAnew = () => setTurn((count) => count + 1);
  const asked = useRef<string>(undefined);

  // They are there before anybody types. Under other screens nobody does.
  const isShown = useIsFocused();
  const wanted = JSON.stringify([text, store_location_id, turn]);
  useEffectWithPrevious(() => {
    if (!isShown || asked.current === wanted) return;
    asked.current = wanted;
    request<{ suggestions?: SuggestionRecord[] }>(requests.fetchSuggestions(text, standardOnly))
      .then(({ status, body }) => {
        if (status === 200 && asked.current === wanted)
          setShown({ text, suggestions: groupSuggestions(body.suggestions ?? []) });
      })
      .catch(() => {
        if (asked.current === wanted) asked.current = undefined; // the next focus or network asks again
      });
  }, [wanted, isShown, isTyping]);
  useEffect(
    () =>
      onNetworkReturn(() => {
        if (!asked.current) askAnew();
      }),
    [],
  );

  // The lists are watched too: an abandoned text goes with those that were last shown for it.
  useEffectWithPrevious(
    (formerText, formerlyShown = NONE) => {
      if (isTyping && formerText && formerText !== text) reportAbandoned(formerText, formerlyShown);
    },
    [text, shown],
  );

  /** Its answer names no text: the lists are read again, whatever became of it. */
  const remove = (config: RequestConfig) => void request(config).catch(NOOP).then(askAnew);

  return {
    suggestions: shown.suggestions,
    /** The text that they were found for: while others are on their way, the former one. */
    suggestedFor: shown.text,
    abandon: () => reportAbandoned(text, shown),
    engage: (suggestion?: SuggestionRecord) => report(requests.engage(text, suggestion)),
    deleteSuggestion: (term: string, type: string) =>
      remove(requests.deleteSuggestion(term, type, store_id)),
    deleteRecents: () => remove(requests.deleteRecents(store_id)),
  };
}
