/** A search that is offered while the customer types. */
export interface SuggestionRecord {
  /** One that they made lately, one that they make often, or one that everybody makes. */
  type: 'personalized_recent' | 'personalized_popular' | 'standard';
  term: string;
}
export type SuggestionLists = Record<SuggestionRecord['type'], SuggestionRecord[]>;

const isPersonalizedRecent = ({ type }: SuggestionRecord) => type === 'personalized_recent';
const isPersonalizedPopular = ({ type }: SuggestionRecord) => type === 'personalized_popular';
/** With everybody, not with this customer. */
export const isPopular = ({ type }: SuggestionRecord) => type === 'standard';

export const groupSuggestions = (suggestions: SuggestionRecord[]): SuggestionLists => ({
  personalized_recent: suggestions.filter(isPersonalizedRecent),
  personalized_popular: suggestions.filter(isPersonalizedPopular),
  standard: suggestions.filter(isPopular),
});

/** What the server calls its kind when one is deleted. Here "popular" is the customer's own. */
export function getType(suggestion: SuggestionRecord) {
  if (isPersonalizedRecent(suggestion)) return 'recent';
  return isPersonalizedPopular(suggestion) ? 'popular' : suggestion.type;
}

const getTerm = ({ term }: SuggestionRecord) => term;

export const getTerms = (lists: SuggestionLists) =>
  [...lists.personalized_recent, ...lists.personalized_popular, ...lists.standard].map(getTerm);
