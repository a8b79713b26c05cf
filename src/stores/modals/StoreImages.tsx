import { View } from 'react-native';
import { Image } from '../../components/pictures/Image';
import { cls } from '../../components/theme/classes';
import type { DeliveryStore } from '../AvailableStores';
import { getImageSize, getTopRowLength } from './storeImageLayout';

/** The logos of up to seven stores, in one row or two. */
export function StoreImages({ stores }: { stores: DeliveryStore[] }) {
  const size = getImageSize(stores.length);
  const split = getTopRowLength(stores.length);
  return [stores.slice(0, split), stores.slice(split)].map((row, i) => (
    <View key={i} style={cls('flx-row jcc')}>
      {row.map(({ id, circular_image }) => (
        <Image
          key={id}
          url={circular_image}
          style={[cls('br3 ma1'), { width: size, height: size }]}
        />
      ))}
    </View>
  ));
}
