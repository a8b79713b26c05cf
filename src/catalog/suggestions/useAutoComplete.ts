import { useRef, useState } from 'react';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { request } from '../../net/fetchWithAuth';
import type { RequestConfig } from '../../net/RequestConfig';
import { useContextParams } from '../../shopping/useContextParams';
import { useGroceryStore } from '../../stores/useGroceryStore';
import {
  getTerms,
  groupSuggestions,
  type SuggestionLists,
  type SuggestionRecord,
} from '../SuggestionRecord';
import { AutocompleteEndpointCreators as requests } from './AutocompleteEndpointCreators';

const NONE = groupSuggestions([]);

const report = (config: RequestConfig) => void request(config).catch(NOOP);

/** The suggestions for a text, and the reports of what became of them. No failure reaches the customer. */
export function useAutoComplete(text = '', standardOnly = false) {
  const { store_id } = useGroceryStore().store;
  const { store_location_id } = useContextParams();
  const [suggestions, setSuggestions] = useState(NONE);
  const [reloads, setReloads] = useState(0);
  const sent = useRef(0);

  /** Answers overtake each other: only that to the last request is up to date. */
  const ask = (config: RequestConfig, take: (lists: SuggestionLists, isLast: boolean) => void) => {
    const number = ++sent.current;
    request<{ suggestions?: SuggestionRecord[] }>(config)
      .then(({ status, body }) => {
        if (status === 200) take(groupSuggestions(body.suggestions ?? []), number === sent.current);
      })
      .catch(NOOP);
  };
  // A delete does not name the text: it is answered with the lists of an empty field.
  const remove = (config: RequestConfig) =>
    ask(config, (lists, isLast) => {
      if (isLast && !text) setSuggestions(lists);
      else setReloads((count) => count + 1);
    });

  useEffectWithPrevious(() => {
    ask(requests.fetchSuggestions(text, standardOnly), (lists, isLast) => {
      if (isLast) setSuggestions(lists);
    });
  }, [text, store_location_id, reloads]);

  // The lists are watched too: an abandoned text goes with those that were last shown for it.
  useEffectWithPrevious(
    (formerText, formerLists = NONE) => {
      if (formerText && formerText !== text)
        report(requests.abandon(formerText, getTerms(formerLists)));
    },
    [text, suggestions],
  );

  return {
    suggestions,
    abandon: () => report(requests.abandon(text, getTerms(suggestions))),
    engage: (suggestion?: SuggestionRecord) => report(requests.engage(text, suggestion)),
    deleteSuggestion: (term: string, type: string) =>
      remove(requests.deleteSuggestion(term, type, store_id)),
    deleteRecents: () => remove(requests.deleteRecents(store_id)),
  };
}
