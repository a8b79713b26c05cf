import { View } from 'react-native';
import { Analytics } from '../../../analytics/Analytics';
import { SCREEN_LOCATIONS } from '../../../analytics/vocabulary';
import { WIDE_COLUMN } from '../../../components/page/PageContext';
import { cls } from '../../../components/theme/classes';
import type { ProductRecord } from '../../../products/ProductRecord';
import { PebwinShelf } from '../../../shelves/PebwinShelf';
import { ProductShelfSkeleton } from '../../../shelves/ProductShelfSkeleton';
import { usePdpShelvesQuery } from './usePdpShelvesQuery';

const SHELVES = [cls('pt3'), WIDE_COLUMN];

/** Related products. Shelves that could not be loaded are not missed. */
export function ProductDetailShelves(props: { product: ProductRecord; preventAnalytics: boolean }) {
  const { data, isLoading } = usePdpShelvesQuery(props.product);
  if (isLoading) return <ShelvesSkeleton />;
  return data?.map((shelf, index) => (
    <Analytics key={shelf.name} shelf_index={index} shelf_location={SCREEN_LOCATIONS.DETAIL}>
      <PebwinShelf shelf={shelf} preventAnalytics={props.preventAnalytics} style={SHELVES} />
    </Analytics>
  ));
}

export const ShelvesSkeleton = () => (
  <View style={[SHELVES, { gap: 16 }]}>
    <ProductShelfSkeleton />
    <ProductShelfSkeleton />
  </View>
);
