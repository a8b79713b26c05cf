/*
 * Draws one recommended category as a pressable link in one of three layouts. The link picks its
 * layout and width from the tile flag and the kind of device, and the layouts share one picture
 * component. Only the list layout also names the parent category.
 */
import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { RecommendedCategory } from './useCategoryRecommendations';

interface Shown {
  link: RecommendedCategory;
}

/** One category of "Often bought with": one of three tiles in a line, or a row of a list. */
export function RevealLink({
  link,
  isTile,
  onPress,
}: Shown & { isTile: boolean; onPress: () => void }) {
  // In a column the picture has a card of its own and the name stands below it, so the pressable
  // area is left without one. Otherwise that area is itself the card.
  const isColumn = isTile && !isTablet;
  // The layouts are components at module level, so their identity stays the same between renders
  // and React does not mount the content anew.
  const Content = isTile ? (isTablet ? TileCard : TileColumn) : ListCard;
  return (
    <View style={[cls('ph2 pv1'), { width: widthOf(isTile) }]}>
      <Touchable
        aria-label={format(TEXT.CATEGORY_LINK, link.category_name)}
        style={isColumn ? cls('aic br2') : cls('flx-row aic pa2 layer_1 br2')}
        onPress={useOneShot(onPress)}
      >
        <Content link={link} />
      </Touchable>
    </View>
  );
}

/**
 * Three tiles come to 99.99% and stay in one line, whereas 33.34% each would exceed the row and
 * wrap.
 */
function widthOf(isTile: boolean) {
  if (isTile) return '33.33%';
  return isTablet ? '50%' : '100%';
}

/**
 * The size is fixed whether or not there is a picture, so the names beside or below stay aligned.
 */
const Picture = ({ link, size }: Shown & { size: number }) => (
  <Image url={link.image_url ?? ''} resizeMode="contain" style={{ width: size, height: size }} />
);

const TileColumn = ({ link }: Shown) => (
  <>
    <View style={cls('mv1 pa2 layer_1 br2')}>
      <Picture link={link} size={56} />
    </View>
    <Text numberOfLines={3} style={cls('mt1 f_b3 tc GREY_9')}>
      {link.category_name}
    </Text>
  </>
);

const TileCard = ({ link }: Shown) => (
  <>
    <Picture link={link} size={56} />
    <Text numberOfLines={3} style={cls('flx-i ml3 f_b2 GREY_9')}>
      {link.category_name}
    </Text>
  </>
);

const ListCard = ({ link }: Shown) => (
  <>
    <Picture link={link} size={48} />
    <View style={cls('flx-i ml3')}>
      <Text numberOfLines={2} style={cls(isTablet ? 'f_b2 GREY_9' : 'f_b3 GREY_9')}>
        {link.category_name}
      </Text>
      <Text numberOfLines={3} style={cls('f_b3 GREY_6')}>
        {format(TEXT.IN, link.parent_category_name)}
      </Text>
    </View>
  </>
);
