import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { RING_INSIDE } from '../../components/theme/RING_INSIDE';
import { type CategoryRecord, shownNameOf } from '../CategoryRecord';
import { CategoryPicture } from './CategoryPicture';
import { type SearchCategory, useTrackCategoryLink } from './useTrackCategoryLink';

interface CategoryLinkProps {
  category: CategoryRecord;
  isOnCard: boolean;
  searchCategory: SearchCategory;
}

/** The row of a category that has no others in it. */
export function CategoryLink({ category, isOnCard, searchCategory }: CategoryLinkProps) {
  const { trackClicked } = useTrackCategoryLink();
  const open = useOneShot(() => {
    searchCategory(category);
    trackClicked(category, { location: SCREEN_LOCATIONS.SHOP });
  });
  return (
    <TouchableBackgroundOverlay
      style={[cls('flx-row aic'), isOnCard ? [cls('pa3 br3'), RING_INSIDE] : cls('mh2 pa2 br2')]}
      onPress={open}
    >
      <CategoryPicture category={category} size={40} />
      <Text numberOfLines={1} style={cls('flx-i mh3 f_b1 GREY_9')}>
        {shownNameOf(category)}
      </Text>
      <Icon name={ICONS.CHEVRON_RIGHT} size={24} color="GREY_6" />
    </TouchableBackgroundOverlay>
  );
}

/** The card cuts off a focus ring that lies around it. */
