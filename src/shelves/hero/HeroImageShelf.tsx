/*
 * Shows the first item of the shelf as a banner and reports a view of it once it has a picture. In
 * the home page design the picture and, if there is a link text, a button share one `press`; in
 * other designs the banner can't be pressed. `press` hands the metadata to `follow`, which picks
 * the destination by `link_type`, and tracks the click without waiting for it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { GENERIC_EVENTS, SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import { getCategory } from '../../catalog/getCategory';
import { openSearchToCategory, openSearchToPromo } from '../../catalog/openSearch';
import type { ShelfMetadata } from '../../catalog/ShelfRecord';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { useIsInset } from '../../components/page/useIsInset';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { LANDING_PAGE_DESIGN_TYPES } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import type { RendererProps } from '../RendererProps';
import { HeroPicture } from './HeroPicture';

interface Banner {
  tag_line?: string;
  image_url?: string;
}
const PLACE = {
  display_placement: 'top',
  location: SCREEN_LOCATIONS.HOME,
  column_index: 0,
} as const;

/** A banner. In the design for the home page it leads to a category, a promotion or a landing page. */
export function HeroImageShelf({ shelf, style }: RendererProps) {
  const { name } = shelf;
  const metadata = shelf.metadata ?? {};
  const { link_text } = metadata;
  // Needs at least one item, since destructuring `undefined` throws. Further items aren't shown.
  const { tag_line, image_url } = shelf.items[0] as Banner;
  const navigation = useNavigation();
  const isInset = useIsInset();
  const hasPicture = !!image_url;
  // Depends on whether there is a picture, not on its URL, so a new picture for the same banner
  // isn't a new view. It stands above the early return because hooks must run on each render.
  useEffect(() => {
    if (hasPicture)
      AnalyticsService.track(GENERIC_EVENTS.LINK_VIEWED, { ...PLACE, link_name: name });
  }, [hasPicture, name, link_text]);

  // `follow` runs up to its first `await` before the click is tracked. A promotion or landing page
  // has thus been asked for by then, while a category may still be looked up. `deeper_link` falls
  // back to the slug when there is no category id.
  const press = useOneShot(() => {
    void follow(metadata, tag_line, () => navigation.isFocused());
    AnalyticsService.track(GENERIC_EVENTS.LINK_CLICKED, {
      ...PLACE,
      deeper_link: metadata.category_id || metadata.landing_page_slug,
      row_index: 0,
      link_name: name,
      lineage: link_text,
    });
  });
  if (!image_url) return null;
  const isLink = metadata.design_type === LANDING_PAGE_DESIGN_TYPES.HOME_PAGE;
  // With a link text the touchable leaves the tab order, so the button is the one stop for the
  // keyboard. The heading ignores presses, which reach the touchable beneath it.
  return (
    <View style={[style, isInset && cls('mh3')]}>
      <HeroPicture url={image_url}>
        {isLink && (
          <Touchable
            aria-label={tag_line}
            tabIndex={link_text ? -1 : 0}
            onPress={press}
            style={cls('absolute-fill')}
          />
        )}
        {!!tag_line && (
          <View pointerEvents="none" style={{ maxWidth: '55%' }}>
            <Heading level={2} style={cls(isTablet ? 'tc f_flt' : 'tc f_ft1')}>
              {tag_line}
            </Heading>
          </View>
        )}
        {isLink && !!link_text && (
          <PrimaryButton compact={!isTablet} text={link_text} onPress={press} style={BUTTON} />
        )}
      </HeroPicture>
    </View>
  );
}
const BUTTON = { alignSelf: 'center', width: 'auto', marginTop: 12, paddingHorizontal: 8 } as const;

/**
 * `isShown` is a function because its answer counts after the wait, not at the press. The category
 * branch alone waits.
 */
async function follow(link: ShelfMetadata, tagLine: string | undefined, isShown: () => boolean) {
  const id = link.category_id;
  if (link.link_type === 'category') {
    // A failed lookup costs no more than the name: for id 12 the search still opens, with `name`
    // undefined.
    const found = id ? await getCategory(id).catch(() => undefined) : undefined;
    // While the server took its time the customer may have gone elsewhere, or have pressed again.
    if (isShown()) openSearchToCategory({ category: { id, name: found?.name, level: 0 } });
  } else if (link.link_type === 'promotional_category') {
    if (id) openSearchToPromo({ category_id: id, display_name: tagLine });
  } else {
    // Any other `link_type`, or none, ends here.
    NavigationService.push('SeasonalLandingPage', {
      landingPageSlug: link.landing_page_slug,
      landingPageType: link.landing_page_type,
    });
  }
}
