import { View } from 'react-native';
import { SearchGridSkeleton } from '../../catalog/SearchGridSkeleton';
import { ScrollView } from '../../components/lists/ScrollView';
import { cls } from '../../components/theme/classes';

const BLOCK = cls('br2 bg-SKELETON_FILL');
const MARK = { width: 35, height: 35 };

/** Holds the place of all that lies below the page's header. */
export const MixAndMatchPageSkeleton = () => (
  <ScrollView testID="mix-and-match-skeleton">
    <View aria-hidden style={[cls('gutter-h pb2'), { gap: 12 }]}>
      <View style={[BLOCK, { width: '50%', height: 38 }]} />
      <View style={[BLOCK, { width: '90%', height: 50 }]} />
      <View style={[BLOCK, { width: '25%', height: 20 }]} />
      <View style={[cls('flx-row'), { gap: 1 }]}>
        <View style={[BLOCK, MARK]} />
        <View style={[BLOCK, MARK]} />
      </View>
    </View>
    <SearchGridSkeleton />
    <SearchGridSkeleton />
    <SearchGridSkeleton />
  </ScrollView>
);
