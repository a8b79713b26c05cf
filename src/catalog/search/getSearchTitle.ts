import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { type FacetItem, isCategoryFilter } from '../FacetItem';
import type { SearchQuery } from '../queryBuilder';

/** A search in words: Deals on “milk” in Dairy: 3 brands. */
export function getSearchTitle(query: SearchQuery, activeFilters: FacetItem[]) {
  const subject = subjectOf(query.query, categoryNameOf(query, activeFilters));
  const title = query.active_deals ? format(TEXT.DEALS_ON_TITLE, subject) : subject;
  const { brands } = query;
  if (!brands.length) return title;
  return `${title}: ${brands.length > 2 ? format(TEXT.MULTIPLE_BRANDS_TITLE, brands.length) : brands.join(', ')}`;
}

function subjectOf(term: string, category?: string) {
  if (!term) return category || TEXT.ALL_ITEMS_SEARCH_TITLE;
  return category ? `“${term}” ${format(TEXT.IN, category)}` : `“${term}”`;
}

/** A link may bring no more than an id: then the answer names it. */
function categoryNameOf(query: SearchQuery, activeFilters: FacetItem[]) {
  const ids = [query.promotion_category_id, query.category_id].map(Number);
  return (
    query.category_name ||
    query.promotion_category_name ||
    activeFilters
      .filter(isCategoryFilter)
      .find(({ category_id }) => ids.includes(Number(category_id)))?.name
  );
}
