import { SUBSTITUTION_BACKUP_SUGGESTION_TYPES as TYPES } from '../analytics/vocabulary';
import { normalizeProduct } from '../products/normalizeProduct';
import type { ServerProduct } from '../products/ServerProduct';
import type { StoredChoice, Suggestion } from './SubstitutePreference';

export interface SuggestionsBody {
  /** The customer's own choice, as a list of one or none. */
  preferred?: StoredChoice[] | null;
  personalized?: ServerProduct[] | null;
  generic?: ServerProduct[] | null;
}

export function readSuggestions(body: SuggestionsBody | undefined) {
  const substitute = body?.preferred?.[0];
  const tagged = (suggestionType: typeof TYPES.PERSONALIZED | typeof TYPES.GENERIC) =>
    (body?.[suggestionType] ?? []).map((product): Suggestion => ({
      ...normalizeProduct(product),
      suggestionType,
    }));
  return {
    suggestedSubs: [...tagged(TYPES.PERSONALIZED), ...tagged(TYPES.GENERIC)],
    isAvailable: substitute?.isAvailable ?? true,
    doNotSub: substitute?.do_not_sub ?? false,
    substitute,
  };
}
