import { use } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsContext } from '../../../analytics/AnalyticsContext';
import { IconButton } from '../../../components/buttons/IconButton';
import { useOneShot } from '../../../components/hooks/useOneShot';
import { ICONS } from '../../../components/icons/ICONS';
import {
  addProductToFavorites,
  removeProductFromFavorites,
} from '../../../my-items/favoritesActions';
import { getFavoritesGroups, isFavorite } from '../../../my-items/favoritesSelectors';
import { NavigationService } from '../../../navigation/NavigationService';
import type { ProductRecord } from '../../../products/ProductRecord';
import type { RootState } from '../../../state/rootReducer';
import { TEXT } from '../../../text/TEXT';

/** The heart. With one group of favourites it is a switch; with more it asks which. */
export function FavoriteButton({ product }: { product: ProductRecord }) {
  const dispatch = useDispatch();
  const groups = useSelector(getFavoritesGroups);
  const active = useSelector((state: RootState) => isFavorite(state)(product.id));
  const getDeclared = use(AnalyticsContext);
  const chooseGroup = useOneShot((source?: string) =>
    NavigationService.push('FavoritesActionSheet', { product, source }),
  );
  const [group] = groups;

  const press = () => {
    const { source } = getDeclared() as { source?: string };
    if (!group) return;
    if (groups.length > 1) chooseGroup(source);
    else if (active) dispatch(removeProductFromFavorites(group.id, product));
    else dispatch(addProductToFavorites(group.id, product, source));
  };
  return (
    <IconButton
      iconName={active ? ICONS.HEART_FILLED : ICONS.HEART}
      iconColor={group ? 'TEAL' : 'GREY_3'}
      accessibilityLabel={TEXT.VIEW_PRODUCT_DETAIL_FAVORITE_BUTTON}
      selected={active}
      disabled={!group}
      onPress={press}
    />
  );
}
