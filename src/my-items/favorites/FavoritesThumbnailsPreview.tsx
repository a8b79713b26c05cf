import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';
import type { ProductRecord } from '../../products/ProductRecord';

const SHOWN = 4;

/** The first products of a group in overlapping frames. The last one counts those that have no room. */
export function FavoritesThumbnailsPreview({ products }: { products: ProductRecord[] }) {
  if (!products.length)
    return (
      <View style={FRAME}>
        <Icon name={ICONS.PLUS_CIRCLE} size={24} color="TEAL" />
      </View>
    );
  const others = products.length - SHOWN;
  return (
    <View aria-hidden pointerEvents="none" style={cls('flx-row')}>
      {products.slice(0, SHOWN).map(({ key, imageAssets }, index) => (
        <View key={key} style={[FRAME, index > 0 && styles.overlapping]}>
          <Image url={imageAssets.thumbnail ?? ''} style={styles.picture} />
          {index === SHOWN - 1 && others > 0 && (
            <View style={[cls('absolute-fill aic jcc'), styles.shade]}>
              <Text style={cls('f_c1 WHITE')}>{`+${others}`}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: 50, height: 50, borderWidth: StyleSheet.hairlineWidth },
  overlapping: { marginLeft: -16 },
  picture: { width: 65, height: 65 },
  shade: { backgroundColor: applyOpacity(COLORS.GREY_8, 50) },
});
const FRAME = [cls('aic jcc br5 ovh bg-WHITE b--GREY_4'), styles.frame];
