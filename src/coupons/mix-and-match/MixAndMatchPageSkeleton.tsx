import { View } from 'react-native';
import { SearchGridSkeleton } from '../../catalog/SearchGridSkeleton';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { PageScrollView } from '../../components/page/PageScrollView';
import { cls } from '../../components/theme/classes';

/** Holds the place of all that lies below the page's header. */
export const MixAndMatchPageSkeleton = () => (
  <PageScrollView testID="mix-and-match-skeleton">
    <View aria-hidden style={[cls('gutter-h pb2'), { gap: 12 }]}>
      <SkeletonBlock width="50%" height={38} />
      <SkeletonBlock width="90%" height={50} />
      <SkeletonBlock width="25%" height={20} />
      <View style={[cls('flx-row'), { gap: 1 }]}>
        <SkeletonBlock width={35} height={35} />
        <SkeletonBlock width={35} height={35} />
      </View>
    </View>
    <SearchGridSkeleton />
    <SearchGridSkeleton />
    <SearchGridSkeleton />
  </PageScrollView>
);
