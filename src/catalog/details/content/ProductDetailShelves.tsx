import { View } from 'react-native';
import { Analytics } from '../../../analytics/Analytics';
import { SCREEN_LOCATIONS } from '../../../analytics/vocabulary';
import { cls } from '../../../components/theme/classes';
import type { ProductRecord } from '../../../products/ProductRecord';
import { PebwinShelf } from '../../../shelves/PebwinShelf';
import { ProductShelfSkeleton } from '../../../shelves/ProductShelfSkeleton';
import { usePdpShelvesQuery } from './usePdpShelvesQuery';

/** Related products. Shelves that could not be loaded are not missed. */
export function ProductDetailShelves(props: { product: ProductRecord; preventAnalytics: boolean }) {
  const { data, isLoading } = usePdpShelvesQuery(props.product);
  if (isLoading) return <ShelvesSkeleton />;
  return data?.map((shelf, index) => (
    <Analytics key={shelf.name} shelf_index={index} shelf_location={SCREEN_LOCATIONS.DETAIL}>
      <PebwinShelf shelf={shelf} preventAnalytics={props.preventAnalytics} style={cls('pt3')} />
    </Analytics>
  ));
}

export const ShelvesSkeleton = () => (
  <View style={[cls('pt3'), { gap: 16 }]}>
    <ProductShelfSkeleton />
    <ProductShelfSkeleton />
  </View>
);
