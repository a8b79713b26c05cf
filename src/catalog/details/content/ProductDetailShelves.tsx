import { View } from 'react-native';
import { Analytics } from '../../../analytics/Analytics';
import { SCREEN_LOCATIONS } from '../../../analytics/vocabulary';
import { useWideColumn } from '../../../components/page/useColumnWidth';
import { cls } from '../../../components/theme/classes';
import type { ProductRecord } from '../../../products/ProductRecord';
import { PebwinShelf } from '../../../shelves/PebwinShelf';
import { ProductShelfSkeleton } from '../../../shelves/ProductShelfSkeleton';
import { usePdpShelvesQuery } from './usePdpShelvesQuery';

/** The page reaches from edge to edge, its shelves do not. */
const useShelvesStyle = () => [cls('pt3'), useWideColumn()];

/** Related products. Shelves that could not be loaded are not missed. */
export function ProductDetailShelves(props: { product: ProductRecord; preventAnalytics: boolean }) {
  const { data, isLoading } = usePdpShelvesQuery(props.product);
  const style = useShelvesStyle();
  if (isLoading) return <ShelvesSkeleton />;
  return data?.map((shelf, index) => (
    <Analytics key={shelf.name} shelf_index={index} shelf_location={SCREEN_LOCATIONS.DETAIL}>
      <PebwinShelf shelf={shelf} preventAnalytics={props.preventAnalytics} style={style} />
    </Analytics>
  ));
}

export const ShelvesSkeleton = () => (
  <View style={[useShelvesStyle(), { gap: 16 }]}>
    <ProductShelfSkeleton />
    <ProductShelfSkeleton />
  </View>
);
