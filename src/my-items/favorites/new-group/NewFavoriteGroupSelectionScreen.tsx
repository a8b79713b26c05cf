import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ListRenderItem } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '../../../analytics/Analytics';
import { PRODUCT_SOURCES } from '../../../analytics/vocabulary';
import { getItemWidth } from '../../../catalog/getItemsPerRow';
import { ProductCard } from '../../../catalog/ProductCard';
import { useGridWidth, WithProductGrid } from '../../../catalog/WithProductGrid';
import { DismissablePageHeaderWithSubtitle } from '../../../components/page-header/PageHeaderWithSubtitle';
import { Page } from '../../../components/page/Page';
import { PageFlatList } from '../../../components/page/PageFlatList';
import { PageFooterCTA } from '../../../components/page/PageFooter';
import { NavigationService } from '../../../navigation/NavigationService';
import type { Routes } from '../../../navigation/routes';
import { useRemoveRoute } from '../../../navigation/useRemoveRoute';
import type { ProductRecord } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';
import { createFavoritesGroup } from '../../favoritesActions';
import { getFavoriteProducts } from '../../favoritesSelectors';

const Grid = WithProductGrid(PageFlatList<ProductRecord>);

/** Chooses the products of a new group from all favourites, and creates it. */
export function NewFavoriteGroupSelectionScreen() {
  const { groupName } = useRoute<RouteProp<Routes, 'NewFavoriteGroupSelectionScreen'>>().params;
  const dispatch = useDispatch();
  const leave = useRemoveRoute();
  const favorites = useSelector(getFavoriteProducts);
  const [chosen, setChosen] = useState<ProductRecord[]>([]);
  const cell = { width: getItemWidth(useGridWidth()) };

  // The list's own record is kept: the one that a card hands over has the cart's quantity.
  const renderTile: ListRenderItem<ProductRecord> = ({ item, index }) => (
    <Analytics grid_index={index} source={PRODUCT_SOURCES.FAVORITES}>
      <ProductCard
        isSelectionMode
        product={item}
        selected={chosen.some(({ key }) => key === item.key)}
        productSelected={() => setChosen((before) => [...before, item])}
        productDeselected={() => setChosen((before) => before.filter(({ id }) => id !== item.id))}
        style={cell}
      />
    </Analytics>
  );
  const create = () => {
    dispatch(createFavoritesGroup(groupName, '', chosen));
    NavigationService.popToTop();
  };
  return (
    <Page isWide>
      <DismissablePageHeaderWithSubtitle
        title={groupName}
        subTitle={TEXT.FAVORITES_NEW_GROUP_SELECTION_SUBTITLE}
        onDismiss={leave}
      />
      <Grid data={favorites} renderItem={renderTile} />
      <PageFooterCTA text={TEXT.FAVORITES_ADD_GROUP_CREATE} onPress={create} />
    </Page>
  );
}
