import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ProductPicture } from '../../catalog/ProductPicture';
import { ActionSheet } from '../../components/action-sheet/ActionSheet';
import type { ActionSheetHandle } from '../../components/action-sheet/ActionSheetHandle';
import { Touchable } from '../../components/buttons/Touchable';
import { SelectedIndicator } from '../../components/choices/SelectedIndicator';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { RowDivider } from '../../components/layout/RowDivider';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import type { ProductRecord } from '../../products/ProductRecord';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { TEXT } from '../../text/TEXT';
import { addProductToFavorites, removeProductFromFavorites } from '../favoritesActions';
import type { FavoritesGroupRecord } from '../FavoritesGroupRecord';
import { getFavoritesGroups } from '../favoritesSelectors';

/** Puts a product into one group, takes it out of one, or begins a new group with it. */
export function FavoritesActionSheet() {
  const { product, source } = useRoute<RouteProp<Routes, 'FavoritesActionSheet'>>().params;
  const dispatch = useDispatch();
  const groups = useSelector(getFavoritesGroups);
  const sheet = useRef<ActionSheetHandle>(null);
  const hasChosen = useRef(false);

  // The sheet must be gone first: a toast goes with the screen that it was raised on.
  const closeThen = async (act: () => void) => {
    if (hasChosen.current) return;
    hasChosen.current = true;
    await sheet.current?.close();
    act();
  };
  const toggle = (groupID: number, isSelected: boolean) =>
    closeThen(() =>
      dispatch(
        isSelected
          ? removeProductFromFavorites(groupID, product)
          : addProductToFavorites(groupID, product, source),
      ),
    );
  const beginGroup = () =>
    closeThen(() => NavigationService.push('NewFavoriteGroupScreen', { product }));

  return (
    <ActionSheet ref={sheet} header={<Header product={product} />}>
      {groups.map((group) => (
        <GroupTouchable
          key={group.id}
          group={group}
          isSelected={group.products.some(({ id }) => id === product.id)}
          onPress={toggle}
        />
      ))}
      <Touchable style={ROW} onPress={beginGroup}>
        <Text style={cls('flx-i f_c1 TEAL')}>{TEXT.FAVORITES_NEW_GROUP_BUTTON_TEXT}</Text>
        <Icon name={ICONS.PLUS_CIRCLE} size={24} color="TEAL" />
      </Touchable>
    </ActionSheet>
  );
}

function Header({ product }: { product: ProductRecord }) {
  const { circularImageUrl = '' } = useGroceryStore().store;
  return (
    <View accessible style={cls('flx-row aic gutter-h pb3')}>
      <ProductPicture url={product.imageAssets.thumbnail} style={THUMBNAIL} />
      <View style={cls('flx-i ml3')}>
        <Text role="heading" aria-level={2} style={cls('f_t2 GREY_9')}>
          {TEXT.FAVORITES_ACTION_SHEET_TITLE}
        </Text>
        <View style={cls('flx-row aic mt1')}>
          <Image aria-hidden url={circularImageUrl} style={[cls('br5 mr2'), LOGO]} />
          <Text style={cls('flx-i f_b3 GREY_6')}>{TEXT.FAVORITES_ACTION_SHEET_SUBTEXT}</Text>
        </View>
      </View>
    </View>
  );
}

interface GroupTouchableProps {
  group: FavoritesGroupRecord;
  isSelected: boolean;
  onPress: (groupID: number, isSelected: boolean) => void;
}
const GroupTouchable = ({ group, isSelected, onPress }: GroupTouchableProps) => (
  <>
    <Touchable selected={isSelected} style={ROW} onPress={() => onPress(group.id, isSelected)}>
      <Text numberOfLines={2} style={cls('flx-i mr3 f_b1 GREY_9')}>
        {group.title}
      </Text>
      <SelectedIndicator selected={isSelected} name={ICONS.CHECK_CIRCLE} />
    </Touchable>
    <RowDivider />
  </>
);

const ROW = [cls('flx-row aic gutter-h'), { minHeight: 72, outlineOffset: -2 }];
const THUMBNAIL = { width: 48, height: 48 };
const LOGO = { width: 20, height: 20 };
