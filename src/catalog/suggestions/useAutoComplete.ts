import { useRef, useState } from 'react';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { request } from '../../net/fetchWithAuth';
import type { RequestConfig } from '../../net/RequestConfig';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { getTerms, groupSuggestions, type SuggestionRecord } from '../SuggestionRecord';
import { AutocompleteEndpointCreators as requests } from './AutocompleteEndpointCreators';

const NONE = groupSuggestions([]);

const report = (config: RequestConfig) => void request(config).catch(NOOP);

/** The suggestions for a text, and the reports of what became of them. No failure reaches the customer. */
export function useAutoComplete(text = '', standardOnly = false) {
  const { store_id } = useGroceryStore().store;
  const [suggestions, setSuggestions] = useState(NONE);
  const changesOfText = useRef(0);

  const showAnswerTo = (config: RequestConfig) => {
    const askedAt = changesOfText.current;
    request<{ suggestions?: SuggestionRecord[] }>(config)
      .then(({ status, body }) => {
        if (status === 200 && askedAt === changesOfText.current)
          setSuggestions(groupSuggestions(body.suggestions ?? []));
      })
      .catch(NOOP);
  };

  // The lists are watched too: an abandoned text goes with those that were last shown for it.
  useEffectWithPrevious(
    (formerText, formerLists = NONE) => {
      if (formerText === text) return;
      changesOfText.current += 1;
      showAnswerTo(requests.fetchSuggestions(text, standardOnly));
      if (formerText) report(requests.abandon(formerText, getTerms(formerLists)));
    },
    [text, suggestions],
  );

  return {
    suggestions,
    abandon: () => report(requests.abandon(text, getTerms(suggestions))),
    engage: (suggestion?: SuggestionRecord) => report(requests.engage(text, suggestion)),
    deleteSuggestion: (term: string, type: string) =>
      showAnswerTo(requests.deleteSuggestion(term, type, store_id)),
    deleteRecents: () => showAnswerTo(requests.deleteRecents(store_id)),
  };
}
