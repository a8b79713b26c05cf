import { useState } from 'react';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SUBSTITUTION_EVENTS, SUBSTITUTION_SEARCH_TYPES } from '../../analytics/vocabulary';
import { queryBuilder, type SearchQuery } from '../../catalog/queryBuilder';
import type { SuggestionRecord } from '../../catalog/SuggestionRecord';
import { useSearch } from '../../catalog/useSearch';
import type { ProductRecord } from '../../products/ProductRecord';
import { isEqual } from '../../state/isEqual';

/** The picker's search field, and what it finds that could stand in for `product`. No `results` before the first search. */
export function useBackupSearch(product: ProductRecord) {
  const [text, setText] = useState('');
  const [query, setQuery] = useState<SearchQuery>();
  const { products, isLoading, isError, retry } = useSearch(query);

  function run(next: SearchQuery) {
    if (isError && isEqual(next, query)) retry();
    setQuery(next);
  }
  function submit() {
    run(queryBuilder().setTerm(text).value());
    AnalyticsService.track(SUBSTITUTION_EVENTS.BACKUP_PRODUCT_SEARCHED, {
      search_term: text,
      search_type: SUBSTITUTION_SEARCH_TYPES.REGULAR,
    });
  }
  function submitSuggestion(suggestion: SuggestionRecord, index: number) {
    setText(suggestion.term);
    run(queryBuilder().setAutocomplete(suggestion, index).value());
    AnalyticsService.track(SUBSTITUTION_EVENTS.BACKUP_PRODUCT_SEARCHED, {
      autocomplete_index: index,
      search_term: suggestion.term,
      search_type: SUBSTITUTION_SEARCH_TYPES.AUTOCOMPLETE,
    });
  }

  const results =
    query && products.filter(({ id, outOfStock }) => id !== product.id && !outOfStock);
  const putBack = () => setText(query?.query ?? '');
  return { text, setText, putBack, submit, submitSuggestion, results, isLoading };
}
