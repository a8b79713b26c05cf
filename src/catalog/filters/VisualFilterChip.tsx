import { useWindowDimensions, View } from 'react-native';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { SEARCH_A11Y } from '../../text/SEARCH_A11Y';
import type { FacetItem } from '../FacetItem';

interface VisualFilterChipProps {
  filter: FacetItem;
  onPress: (filter: FacetItem) => void;
  inGrid: boolean;
}
const NARROW_WINDOW = 350;

/** A filter as a picture with its name below. */
export function VisualFilterChip({ filter, onPress, inGrid }: VisualFilterChipProps) {
  const hasRoom = useWindowDimensions().width > NARROW_WINDOW;
  return (
    <TouchableBackgroundOverlay
      aria-label={format(SEARCH_A11Y.FILTER_NAME, filter.name)}
      style={[cls('aic br2'), inGrid && hasRoom && cls('ph2 mh1 pb2')]}
      onPress={useOneShot(() => onPress(filter))}
    >
      <View style={[cls('layer_1 mv2 pa2 br2'), { width: 72, height: 72 }]}>
        <Image url={filter.image ?? ''} resizeMode="contain" style={cls('wp100 hp100')} />
      </View>
      <Text numberOfLines={3} style={[cls('f_b3 GREY_6 tc max-wp100'), { width: 104 }]}>
        {filter.name}
      </Text>
    </TouchableBackgroundOverlay>
  );
}
