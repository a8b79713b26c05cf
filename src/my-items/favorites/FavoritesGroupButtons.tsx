import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { SidewaysScrollView } from '../../components/lists/SidewaysScrollView';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import type { FavoritesGroupRecord } from '../FavoritesGroupRecord';
import { FavoritesThumbnailsPreview } from './FavoritesThumbnailsPreview';

const openNewGroup = () => NavigationService.push('NewFavoriteGroupScreen');

/** A card for each group and one for a new group. A single group needs no card: the grid below is all of it. */
export function FavoritesGroupButtons({ groups }: { groups: FavoritesGroupRecord[] }) {
  if (groups.length < 2)
    return (
      <View style={cls('aifs gutter-h pt3 pb1')}>
        <PrimaryButton
          compact
          type={BUTTON_VARIANTS.TERTIARY}
          text={TEXT.MY_ITEMS_FAVORITES_ADD_GROUP_TEXT}
          onPress={openNewGroup}
          style={cls('asfs')}
        />
      </View>
    );
  return (
    <SidewaysScrollView
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[cls('aifs gutter-h pt3 pb2'), { gap: 12 }]}
    >
      {groups.map((group) => (
        <FavoritesGroupButton key={group.id} group={group} />
      ))}
      <FavoritesAddGroup />
    </SidewaysScrollView>
  );
}

function FavoritesGroupButton({ group }: { group: FavoritesGroupRecord }) {
  const open = useOneShot(() => NavigationService.push('BulkAddScreen', { groupID: group.id }));
  return (
    <Touchable style={cls('br2')} onPress={open}>
      <RaisedCard>
        <FavoritesThumbnailsPreview products={group.products} />
      </RaisedCard>
      <Text numberOfLines={1} style={[cls('mt2 f_c2 GREY_9'), { maxWidth: 175 }]}>
        {group.title}
      </Text>
    </Touchable>
  );
}

function FavoritesAddGroup() {
  const open = useOneShot(openNewGroup);
  return (
    <Touchable style={cls('br2')} onPress={open}>
      <RaisedCard>
        <Icon name={ICONS.PLUS_CIRCLE} size={24} color="TEAL" />
        <Text style={cls('mt1 f_c3 TEAL')}>{TEXT.FAVORITES_CREATE_GROUP_BUTTON}</Text>
      </RaisedCard>
    </Touchable>
  );
}

const RaisedCard = ({ children }: { children: ReactNode }) => (
  <View style={[cls('aic jcc br2 bg-WHITE'), RAISED]}>{children}</View>
);
const RAISED = {
  minHeight: 74,
  padding: 12,
  // The second one draws the upper edge on a white page.
  boxShadow: `0 2px 4px ${applyOpacity(COLORS.BLACK, 10)}, 0 0 2px ${applyOpacity(COLORS.BLACK, 10)}`,
};
