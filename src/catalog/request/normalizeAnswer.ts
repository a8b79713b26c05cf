/*
 * Turns one page of a search answer into the result the app works with. Products, shelves, facets,
 * bundles and endcaps each go through their own conversion, and lists that are null or absent
 * become empty ones. The query is needed beside the answer because it decides which filters are
 * marked active, and it is kept in the result.
 */
import { normalizeProduct } from '../../products/normalizeProduct';
import { normalizeShelves } from '../normalizeShelves';
import type { SearchQuery } from '../queryBuilder';
import type { BundleRecord, EndcapRecord, SearchResult } from '../SearchResult';
import { normalizeFacets, normalizeVisualFilters } from './normalizeFacets';
import type { SearchAnswer, ServerBundle, ServerEndcap } from './SearchAnswer';

const KNOWN_ENDCAP_VERSION = 1;

const normalizeBundles = (bundles: ServerBundle[]) =>
  bundles.map((bundle): BundleRecord => ({
    id: bundle.bundle_id,
    title: bundle.display_name,
    price: bundle.bundle_price,
    anchorProduct: normalizeProduct(bundle.anchor_product),
    tags: bundle.tags ?? [],
    products: (bundle.products ?? []).map(normalizeProduct),
  }));

/**
 * Endcaps of any other version are dropped before they are read, so the mapping below may rely on
 * the fields of this one.
 */
const normalizeEndcaps = (endcaps: ServerEndcap[]) =>
  endcaps
    .filter(({ version }) => version === KNOWN_ENDCAP_VERSION)
    .map((endcap): EndcapRecord => ({
      id: endcap.id,
      title: endcap.title,
      image: endcap.image_background_url,
      deepLink: endcap.click_uri,
      slotPosition: endcap.slot_position,
      slotSize: endcap.slot_size,
      viewScopeTitle: endcap.view_scope_title,
      viewScopeId: endcap.view_scope_id,
      categoryId: endcap.category_id,
      categoryName: endcap.category_name,
      version: endcap.version,
    }));

/**
 * The answer is spread first so that the converted fields replace the raw ones of the same name.
 * Fields without a conversion, such as page, total_hits and coupons, pass through as they came.
 */
export const normalizeAnswer = (answer: SearchAnswer, query: SearchQuery): SearchResult => ({
  ...answer,
  query,
  hits: (answer.hits ?? []).map(normalizeProduct),
  shelves: normalizeShelves(answer.shelves),
  facets: normalizeFacets(answer.facets, query),
  visual_facets: normalizeVisualFilters(answer.visual_facets, query),
  bundles: normalizeBundles(answer.bundles ?? []),
  endcaps: normalizeEndcaps(answer.endcaps ?? []),
});
