import { type RouteProp, useRoute } from '@react-navigation/native';
import { useTrack } from '../../analytics/useTrack';
import { SHELF_EVENTS } from '../../analytics/vocabulary';
import type { Routes } from '../../navigation/routes';
import type { ShelfLink } from './ShelfLink';

/** Tells of the press on a category or a brand, and of the landing page it lies on, if any. */
export function useTrackLinkPress() {
  const track = useTrack();
  const slug = useRoute<RouteProp<Routes, 'SeasonalLandingPage'>>().params?.landingPageSlug;
  return ({ id, name }: ShelfLink, index: number) =>
    track(SHELF_EVENTS.SHELF_CATEGORY_CLICKED, {
      category_name: name,
      promotion_name: slug,
      category_id: id,
      grid_index: index,
    });
}
