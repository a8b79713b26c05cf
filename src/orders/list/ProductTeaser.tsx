import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useIsWide } from '../../components/layout/useIsWide';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';
import shoppingBag from '../../images/shopping-bag.png';
import { ItemThumbnail } from '../parts/ItemThumbnail';

/** In place of the address of a special request's picture. */
export const CUSTOM = 'custom';
const SHOWN = 5;

/** Five pictures stand side by side on a card, in the narrowest window too. */
export function useTeaserPictureSize() {
  const { width } = useWindowDimensions();
  const isWide = useIsWide();
  if (width < 360) return 30;
  return isWide ? 60 : 38;
}

interface ProductTeaserProps {
  imageUrls?: string[];
  /** Of all the order's items. */
  count?: number;
  style?: StyleProp<ViewStyle>;
}

/** The first pictures of an order. The last one tells how many more items there are. */
export function ProductTeaser({ imageUrls = [], count = 0, style }: ProductTeaserProps) {
  const size = useTeaserPictureSize();
  return (
    <View style={[cls('flx-row aic'), style]}>
      {imageUrls
        .filter(Boolean)
        .slice(0, SHOWN)
        .map((url, index) => (
          <View key={index} style={cls('wp20 aifs')}>
            {index === SHOWN - 1 && count > SHOWN ? (
              <More url={url} count={count - SHOWN} size={size} />
            ) : (
              <ItemThumbnail url={url === CUSTOM ? undefined : url} size={size} />
            )}
          </View>
        ))}
    </View>
  );
}

const More = ({ url, count, size }: { url: string; count: number; size: number }) => (
  <View style={[cls('aic jcc br2 ovh'), { width: size + 4, height: size + 4, margin: -2 }]}>
    <Image
      source={url === CUSTOM ? shoppingBag : { uri: url }}
      blurRadius={2}
      style={[cls('rm-contain'), { width: size, height: size }]}
    />
    <View style={[cls('absolute-fill aic jcc'), BACKDROP]}>
      <Text style={cls('f_c2 WHITE')}>{`${count}+`}</Text>
    </View>
  </View>
);
const BACKDROP = { backgroundColor: applyOpacity(COLORS.GREY_8, 50) };
