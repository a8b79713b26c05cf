/*
 * Turns the rows that a list reports as viewable into impressions of single cells, and sends
 * analytics for those not yet reported in the current search. Each row is split into its cells,
 * useImpressions decides which count as seen, and the set from the context holds back repeats. The
 * cell's type then picks the event; headers and placeholders send none.
 */
import { createContext, use } from 'react';
import type { ViewToken } from 'react-native';
import { AnalyticsContext } from '../../analytics/AnalyticsContext';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { buildBaseProductAnalytics } from '../../analytics/buildBaseProductAnalytics';
import { nameEvent } from '../../analytics/nameEvent';
import { trackProductSeen } from '../../analytics/trackProductSeen';
import {
  PRODUCT_EVENTS,
  PRODUCT_SOURCES,
  PROMOTION_EVENTS,
  SCREEN_LOCATIONS,
} from '../../analytics/vocabulary';
import { useImpressions } from '../../components/lists/WithImpressions';
import { SEARCH_MODEL_TYPES } from '../../config/constants';
import { quietly } from '../../platform/quietly';
import { buildEndcapEvent } from './buildEndcapTracking';
import { type GridCell, type GridRow, keyOfCell } from './GridCell';

/** What a screen has reported of each of its searches: one that comes back when a filter goes is not reported anew. */
export const ReportedSearches = createContext({ search: '', reported: new Set<string>() });

/** The grid's `onViewableItemsChanged`: reports each product, endcap and bundle once. */
export function useSearchGridImpressionHandler(itemsPerRow: number, headerCount: number) {
  const getDeclared = use(AnalyticsContext);
  const { search, reported } = use(ReportedSearches);
  return useImpressions<GridCell>(
    ({ item, index }) => {
      // The search is part of the key, so a product seen in one search is reported again in
      // another.
      const key = `${search} ${keyOfCell(item)}`;
      if (!reported.has(key)) quietly(() => report(item, index, getDeclared()));
      reported.add(key);
    },
    {
      // With two headers and three columns, column 1 of the list's row 4 has index (4 - 2) * 3 + 1
      // = 7. Header rows come out below zero, which does no harm as no event is sent for them.
      partsOf: ({ item: row, index, isViewable }: ViewToken<GridRow>) =>
        row.map((cell, column) => ({
          key: keyOfCell(cell),
          item: cell,
          index: (index! - headerCount) * itemsPerRow + column,
          isViewable,
        })),
    },
  );
}

function report(cell: GridCell, index: number, all: Record<string, unknown>) {
  // The bundle's event goes without the declared source. The other two get everything, and
  // buildEndcapEvent sends the source as position.
  const { source: _source, ...declared } = all;
  switch (cell.type) {
    case SEARCH_MODEL_TYPES.PRODUCT:
      return trackProductSeen(PRODUCT_EVENTS.VIEWED, { item: cell.data, index }, all);
    case SEARCH_MODEL_TYPES.ENDCAP:
      return AnalyticsService.track(PROMOTION_EVENTS.VIEWED, {
        grid_index: index,
        ...buildEndcapEvent(all, cell.data),
      });
    case SEARCH_MODEL_TYPES.BUNDLE:
      // One event for each product as soon as the bundle counts as seen. This runs outside the
      // Analytics wrapper around the bundle, so its indices and analytics are added by hand. Later
      // entries win, and location comes last.
      return cell.data.products.forEach((product, position) =>
        AnalyticsService.track(nameEvent(PRODUCT_EVENTS.VIEWED, PRODUCT_SOURCES.BUNDLE), {
          bundle_grid_index: index,
          bundle_product_index: position,
          ...cell.analytics,
          ...declared,
          ...buildBaseProductAnalytics(product),
          location: SCREEN_LOCATIONS.SEARCH,
        }),
      );
  }
}
