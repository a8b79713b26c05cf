import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { Shelf } from '../../shelves/Shelf';
import { type CategoryRecord, shownNameOf } from '../CategoryRecord';
import { CategoryPicture } from './CategoryPicture';
import { type SearchCategory, useTrackCategoryLink } from './useTrackCategoryLink';

export const CATEGORY_ITEM = { WIDTH: 96, PICTURE: 56, PICTURE_ON_CARD: 72 } as const;
const MARGIN = 8;

interface OfCategory {
  category: CategoryRecord;
  isOnCard: boolean;
  searchCategory: SearchCategory;
}

/** A category's name and "View all", over a row of the categories in it. */
export function CategoryShelf({
  category,
  isOnCard,
  preventAnalytics,
  searchCategory,
}: OfCategory & { preventAnalytics: boolean }) {
  const { trackViewed } = useTrackCategoryLink();
  return (
    <Shelf<CategoryRecord>
      title={shownNameOf(category)}
      viewAllPressed={useOneShot(() => searchCategory(category))}
      hideShelfViewAllButton
      data={category.children}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <CategoryItem
          category={item}
          index={index}
          isOnCard={isOnCard}
          searchCategory={searchCategory}
        />
      )}
      onItemImpression={({ item, index }) => trackViewed(item, { grid_index: index })}
      preventAnalytics={preventAnalytics}
      getItemLayout={placeOf}
      initialNumToRender={6}
      maxToRenderPerBatch={4}
      updateCellsBatchingPeriod={70}
      windowSize={7}
      contentContainerStyle={[cls('pv2'), { paddingHorizontal: MARGIN }, isOnCard && SPREAD]}
      style={cls('pt3')}
    />
  );
}

/** A few subcategories share the card's width; more of them scroll. */
const SPREAD = { flexGrow: 1, justifyContent: 'space-evenly' } as const;

const keyOf = ({ id }: CategoryRecord) => String(id);
const placeOf = (_: unknown, index: number) => ({
  index,
  length: CATEGORY_ITEM.WIDTH,
  offset: MARGIN + index * CATEGORY_ITEM.WIDTH,
});

function CategoryItem({
  category,
  index,
  isOnCard,
  searchCategory,
}: OfCategory & { index: number }) {
  const { trackClicked } = useTrackCategoryLink();
  const open = useOneShot(() => {
    searchCategory(category);
    trackClicked(category, { grid_index: index });
  });
  return (
    <TouchableBackgroundOverlay style={[cls('aic ph1 pv2 br2'), ITEM]} onPress={open}>
      <CategoryPicture
        category={category}
        size={isOnCard ? CATEGORY_ITEM.PICTURE_ON_CARD : CATEGORY_ITEM.PICTURE}
      />
      <Text style={cls('max-wp100 mt2 f_b3 tc GREY_9')}>{shownNameOf(category)}</Text>
    </TouchableBackgroundOverlay>
  );
}

const ITEM = { width: CATEGORY_ITEM.WIDTH, minHeight: CATEGORY_ITEM.WIDTH };
