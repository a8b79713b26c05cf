import { use, useLayoutEffect, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';
import { AnalyticsContext } from '../../analytics/AnalyticsContext';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { buildBaseProductAnalytics } from '../../analytics/buildBaseProductAnalytics';
import { CriteoService } from '../../analytics/CriteoService';
import { nameEvent } from '../../analytics/nameEvent';
import {
  PRODUCT_EVENTS,
  PRODUCT_SOURCES,
  PROMOTION_EVENTS,
  SCREEN_LOCATIONS,
} from '../../analytics/vocabulary';
import { SEARCH_MODEL_TYPES } from '../../config/constants';
import { quietly } from '../../platform/quietly';
import { buildEndcapEvent } from './buildEndcapTracking';
import { type GridCell, type GridRow, keyOfCell } from './GridCell';

/** The grid's `onViewableItemsChanged`: reports each product, endcap and bundle once. */
export function useSearchGridImpressionHandler(itemsPerRow: number, headerCount: number) {
  const getDeclared = use(AnalyticsContext);
  const layout = useRef({ itemsPerRow, headerCount });
  useLayoutEffect(() => {
    layout.current = { itemsPerRow, headerCount };
  });
  const reported = useRef(new Set<string>());

  // One function for the list's life: with another one lists stop in the browser.
  const [follow] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<GridRow>[] }) => {
    for (const { item: row, index } of viewableItems) {
      const first = (index! - layout.current.headerCount) * layout.current.itemsPerRow;
      row.forEach((cell, column) => {
        if (reported.current.has(keyOfCell(cell))) return;
        reported.current.add(keyOfCell(cell));
        quietly(() => report(cell, first + column, getDeclared()));
      });
    }
  });
  return follow;
}

function report(cell: GridCell, index: number, all: Record<string, unknown>) {
  const { source, ...declared } = all;
  switch (cell.type) {
    case SEARCH_MODEL_TYPES.PRODUCT: {
      const beacon = cell.data.beacons?.onViewBeacon;
      if (beacon) CriteoService.sendBeacon(beacon);
      return AnalyticsService.track(nameEvent(PRODUCT_EVENTS.VIEWED, source), {
        grid_index: index,
        ...declared,
        ...buildBaseProductAnalytics(cell.data),
      });
    }
    case SEARCH_MODEL_TYPES.ENDCAP:
      return AnalyticsService.track(PROMOTION_EVENTS.VIEWED, {
        grid_index: index,
        ...buildEndcapEvent(all, cell.data),
      });
    case SEARCH_MODEL_TYPES.BUNDLE:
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
