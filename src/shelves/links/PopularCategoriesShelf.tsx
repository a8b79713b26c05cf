/*
 * Lays out category tiles in the common shelf frame, keyed by category id. A press hands the whole
 * category record to the search, together with the flag for the Shop tab. The row's own right
 * padding is set to none because each tile already brings a right margin.
 */
import { View } from 'react-native';
import { openSearchToCategory } from '../../catalog/openSearch';
import { Touchable } from '../../components/buttons/Touchable';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { keyOfLink, LINK_SIZE, type ShelfLink } from '../parts/ShelfLink';
import { ShelfPicture } from '../parts/ShelfPicture';
import type { RendererProps } from '../RendererProps';
import { Shelf } from '../Shelf';
import { CENTRED_ROW } from '../SHELF_ROWS';

/** Tiles that open their category in the Shop tab. */
export const PopularCategoriesShelf = ({ shelf, style }: RendererProps) => (
  <Shelf
    title={shelf.name}
    data={shelf.items as ShelfLink[]}
    keyExtractor={keyOfLink}
    renderItem={({ item }) => <CategoryTile category={item} />}
    contentContainerStyle={[CENTRED_ROW, cls('pr0')]}
    style={style}
  />
);

/**
 * The picture's box is 0.625 of the tile: 62.5 in a tile of 100, 53.125 in one of 85. The rest is
 * the coloured border around it.
 */
const CategoryTile = ({ category }: { category: ShelfLink }) => (
  <Touchable
    onPress={() => openSearchToCategory({ category, inShopTab: true })}
    style={[cls('mt1 mr3 br3'), { width: LINK_SIZE }]}
  >
    <View style={[cls('aic jcc br3 bg-OATMEAL'), { height: LINK_SIZE }]}>
      <View style={{ width: 0.625 * LINK_SIZE, height: 0.625 * LINK_SIZE }}>
        <ShelfPicture url={category.image_url} />
      </View>
    </View>
    <Text style={cls('mt2 tc f_b3 GREY_6')}>{category.name}</Text>
  </Touchable>
);
