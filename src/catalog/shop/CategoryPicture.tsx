import { View } from 'react-native';
import { FittedImage } from '../../components/pictures/FittedImage';
import placeholder from '../../images/category-placeholder.png';
import type { CategoryRecord } from '../CategoryRecord';

export const CategoryPicture = ({ category, size }: { category: CategoryRecord; size: number }) => (
  <View style={{ width: size, height: size }}>
    <FittedImage source={category.image_url ? { uri: category.image_url } : placeholder} />
  </View>
);
