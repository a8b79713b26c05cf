import { type RouteProp, useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { NavigationService } from '../../../navigation/NavigationService';
import type { Routes } from '../../../navigation/routes';
import { useRemoveRoute } from '../../../navigation/useRemoveRoute';
import { createFavoritesGroup } from '../../favoritesActions';
import { NewGroup } from './NewGroup';

/** Names a new group. With a product that is all; without one the customer chooses its products next. */
export function NewFavoriteGroupScreen() {
  const product = useRoute<RouteProp<Routes, 'NewFavoriteGroupScreen'>>().params?.product;
  const dispatch = useDispatch();
  const leave = useRemoveRoute();
  const submit = (groupName: string) => {
    if (!product) return NavigationService.push('NewFavoriteGroupSelectionScreen', { groupName });
    dispatch(createFavoritesGroup(groupName, '', [product]));
    leave();
  };
  return <NewGroup goBack={leave} onSubmit={submit} />;
}
