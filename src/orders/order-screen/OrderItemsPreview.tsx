import { View } from 'react-native';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { ItemThumbnail } from '../parts/ItemThumbnail';

const SHOWN = 5;
const CELL = 40;

interface OrderItemsPreviewProps {
  /** One for each line; that of a special request is empty. */
  images?: string[];
  onPress: () => void;
}

/** The first items of an order, and how many there are. */
export function OrderItemsPreview({ images = [], onPress }: OrderItemsPreviewProps) {
  const more = images.length - SHOWN;
  return (
    <View style={cls('gutter-h')}>
      <View>
        <Touchable
          accessibilityLabel={TEXT.EDIT_ITEMS}
          onPress={useOneShot(onPress)}
          style={cls('absolute-fill')}
        />
        <View aria-hidden pointerEvents="none" style={cls('flx-row aic jcsb pt3 pb2')}>
          <View style={[cls('flx-i flx-row'), STRIP]}>
            {images.slice(0, SHOWN).map((url, index) => (
              <View key={index} style={cls(more < 0 ? 'mr3' : 'flx-i')}>
                <ItemThumbnail url={url} size={CELL} />
              </View>
            ))}
            {more > 0 && (
              <View style={[cls('aic jcc br2 bg-GREY_6'), { width: CELL, height: CELL }]}>
                <Text style={cls('f_c2 WHITE')}>{`${more}+`}</Text>
              </View>
            )}
          </View>
          <Icon name={ICONS.CHEVRON_RIGHT} size={24} color="GREY_9" style={cls('ml3')} />
        </View>
      </View>
      <Text style={cls('f_b2 GREY_6')}>
        {format(TEXT.ORDER_DETAIL_ITEM, images.length, images.length > 1 ? 's' : '')}
      </Text>
    </View>
  );
}
// Spread over a wide window, the pictures would no longer read as one row.
const STRIP = { maxWidth: 360 };
