import { ENDPOINT } from '../../net/ENDPOINT';
import { DeleteConfig, GetConfig, PostConfig } from '../../net/RequestConfig';
import type { GroceryStoreState } from '../../stores/groceryStoreReducer';
import type { SuggestionRecord } from '../SuggestionRecord';
import { emojiInWords } from './emojiInWords';

type StoreId = GroceryStoreState['store_id'];

const post = (endpoint: string, payload: object) =>
  PostConfig({ endpoint, payload, includeContextParams: true });

const deleteOfStore = (storeId: StoreId, what: object) =>
  DeleteConfig({
    endpoint: ENDPOINT.AUTOCOMPLETE_DELETE_PERSONALIZED,
    payload: { ...what, store_id: String(storeId) },
    includeContextParams: true,
  });

export const AutocompleteEndpointCreators = {
  fetchSuggestions: (fragment = '', standardOnly?: boolean) =>
    GetConfig({
      endpoint: ENDPOINT.AUTOCOMPLETE_SUGGESTION,
      params: { standard_only: standardOnly?.toString(), fragment: emojiInWords(fragment) },
      includeContextParams: true,
    }),
  deleteSuggestion: (term: string, type: string, storeId: StoreId) =>
    deleteOfStore(storeId, { type, suggestions: [term] }),
  deleteRecents: (storeId: StoreId) => deleteOfStore(storeId, { type: 'all' }),
  engage: (fragment: string, suggestion?: SuggestionRecord) =>
    post(ENDPOINT.AUTOCOMPLETE_ENGAGEMENT, { fragment, suggestion: suggestion?.term ?? fragment }),
  abandon: (fragment: string, suggestions: string[] = []) =>
    post(ENDPOINT.AUTOCOMPLETE_ABANDONMENT, { fragment, suggestions }),
};
