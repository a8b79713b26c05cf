import type { ImageSourcePropType } from 'react-native';
import type { WHITE_LABEL_IMAGES } from '../../components/pictures/WHITE_LABEL_IMAGES';

export interface QuickLinkRecord {
  name: string;
  action: () => void;
  /** Of the category that it leads to. */
  id?: number | string;
  /** The first of these three that is there is its picture. */
  whiteLabelImageKey?: keyof typeof WHITE_LABEL_IMAGES;
  image_url?: string;
  image?: ImageSourcePropType;
}
