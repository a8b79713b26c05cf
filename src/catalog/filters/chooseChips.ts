import { type Facet, type FacetItem, isCategoryFilter } from '../FacetItem';

interface Offer {
  facets: Facet[];
  visualFacets: FacetItem[];
  activeFilters: FacetItem[];
  experiment_variant?: { search_visual_facets_mobile?: boolean };
}

function textChips({ facets, activeFilters }: Offer) {
  const above = activeFilters.find(isCategoryFilter)?.parents ?? [];
  return facets
    .flatMap(({ items }) => items)
    .filter(({ active, name }) => !active && name !== 'on_sale' && !above.includes(name));
}

/** The filters that lead on from a search: each name once, and no category that lies higher than the next level. */
export function chooseChips(offer: Offer, categoryLevel = 0) {
  const hasPictures = offer.experiment_variant?.search_visual_facets_mobile;
  return (hasPictures ? offer.visualFacets : textChips(offer))
    .filter((chip, index, all) => all.findIndex(({ name }) => name === chip.name) === index)
    .filter((chip) => !isCategoryFilter(chip) || (chip.parents?.length ?? 0) >= categoryLevel);
}

export function chipColumnsAt(windowWidth: number) {
  if (windowWidth < 450) return 3;
  if (windowWidth < 768) return 6;
  return windowWidth <= 1200 ? 8 : 10;
}
