import { Touchable } from '../../../components/buttons/Touchable';
import { cls } from '../../../components/theme/classes';
import { applyOpacity, COLORS } from '../../../components/theme/colors';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { ProgressiveImage } from './ProgressiveImage';

interface ThumbnailProps {
  index: number;
  imageUrl: string;
  isActive: boolean;
  onPress: (index: number) => void;
}

export const ProductDetailsThumbnail = ({ index, imageUrl, isActive, onPress }: ThumbnailProps) => (
  <Touchable
    aria-label={format(TEXT.VIEW_PRODUCT_DETAIL_VIEW_IMAGE, index + 1)}
    selected={isActive}
    onPress={() => onPress(index)}
    style={[cls('mh1 br1 bg-WHITE'), isActive ? ACTIVE : RESTING]}
  >
    <ProgressiveImage source={imageUrl} />
  </Touchable>
);

const SHADOW = applyOpacity(COLORS.BLACK, 20);
const RESTING = { width: 40, height: 40, boxShadow: `0 0 2px ${SHADOW}` };
const ACTIVE = { width: 52, height: 52, boxShadow: `0 0 11px ${SHADOW}`, zIndex: 1 };
