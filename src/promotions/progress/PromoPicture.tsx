import type { ImageStyle, StyleProp } from 'react-native';
import { CoverImage } from '../../components/pictures/CoverImage';
import { Image } from '../../components/pictures/Image';
import { cls } from '../../components/theme/classes';
import type { PromotionRecord } from '../../products/PromotionRecord';

interface PromoPictureProps {
  promotion: PromotionRecord;
  size: number;
  style?: StyleProp<ImageStyle>;
}

/** A square cut from the promotion's picture, or the placeholder. */
export function PromoPicture({ promotion, size, style }: PromoPictureProps) {
  const uri = promotion.promotion_params?.images?.[0]?.image_url;
  const box = [cls('ovh bg-GREY_1'), { width: size, height: size }, style];
  return uri ? <CoverImage source={{ uri }} style={box} /> : <Image url="" style={box} />;
}
