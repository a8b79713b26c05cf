import type { SearchQuery } from '../catalog/queryBuilder';

/** The place of the question about dietary preferences, above the products of a search. It draws nothing yet. */
export const DietaryQuizCard = (_props: { query?: SearchQuery; searchCount: number }) => null;
