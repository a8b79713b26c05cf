import { use } from 'react';
import { AnalyticsContext } from '../../analytics/AnalyticsContext';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { GENERIC_EVENTS, TAB_BAR } from '../../analytics/vocabulary';
import type { CategoryRecord } from '../CategoryRecord';

export type SearchCategory = (category: CategoryRecord) => void;

/** The two events of a way into a category. Of all that is declared around it, they say only where it lies. */
export function useTrackCategoryLink() {
  const getDeclared = use(AnalyticsContext);
  const describe = ({ name }: CategoryRecord) => {
    const { location, tab_name, shelf_index, shelf_name } = getDeclared();
    const display_placement = TAB_BAR.DISPLAY_PLACEMENT;
    return { display_placement, link_name: name, location, tab_name, shelf_index, shelf_name };
  };
  return {
    trackViewed: (category: CategoryRecord, own: object) =>
      AnalyticsService.track(GENERIC_EVENTS.LINK_VIEWED, { ...describe(category), ...own }),
    trackClicked: (category: CategoryRecord, own: object) => {
      const { navigation_name, tab_index } = getDeclared();
      const properties = { ...describe(category), navigation_name, tab_index, ...own };
      AnalyticsService.track(GENERIC_EVENTS.LINK_CLICKED, properties);
    },
  };
}
