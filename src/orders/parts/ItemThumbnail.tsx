import { View } from 'react-native';
import { ProductPicture } from '../../catalog/ProductPicture';
import { FittedImage } from '../../components/pictures/FittedImage';
import shoppingBag from '../../images/shopping-bag.png';

/** The small picture of a line. Without an address it is the bag of a special request. */
export const ItemThumbnail = ({ url, size }: { url?: string; size: number }) => (
  <View style={{ width: size, height: size }}>
    {url ? <ProductPicture url={url} /> : <FittedImage source={shoppingBag} />}
  </View>
);
