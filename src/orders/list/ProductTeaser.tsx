import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';
import shoppingBag from '../../images/shopping-bag.png';
import { ItemThumbnail } from '../ItemThumbnail';

/** In place of the address of a special request's picture. */
export const CUSTOM = 'custom';
const SHOWN = 5;
export const TEASER_PICTURE = isTablet ? 60 : 38;

interface ProductTeaserProps {
  imageUrls?: string[];
  /** Of all the order's items. */
  count?: number;
  style?: StyleProp<ViewStyle>;
}

/** The first pictures of an order. The last one tells how many more items there are. */
export const ProductTeaser = ({ imageUrls = [], count = 0, style }: ProductTeaserProps) => (
  <View style={[cls('flx-row aic'), style]}>
    {imageUrls
      .filter(Boolean)
      .slice(0, SHOWN)
      .map((url, index) => (
        <View key={index} style={cls('wp20 aifs')}>
          {index === SHOWN - 1 && count > SHOWN ? (
            <More url={url} count={count - SHOWN} />
          ) : (
            <ItemThumbnail url={url === CUSTOM ? undefined : url} size={TEASER_PICTURE} />
          )}
        </View>
      ))}
  </View>
);

const More = ({ url, count }: { url: string; count: number }) => (
  <View
    style={[
      cls('aic jcc br2 ovh'),
      { width: TEASER_PICTURE + 4, height: TEASER_PICTURE + 4, margin: -2 },
    ]}
  >
    <Image
      source={url === CUSTOM ? shoppingBag : { uri: url }}
      blurRadius={2}
      style={[cls('rm-contain'), { width: TEASER_PICTURE, height: TEASER_PICTURE }]}
    />
    <View style={[cls('absolute-fill aic jcc'), BACKDROP]}>
      <Text style={cls('f_c2 WHITE')}>{`${count}+`}</Text>
    </View>
  </View>
);
const BACKDROP = { backgroundColor: applyOpacity(COLORS.GREY_8, 50) };
