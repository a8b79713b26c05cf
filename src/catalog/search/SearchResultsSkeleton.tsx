import { View } from 'react-native';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { useWideColumn } from '../../components/page/useColumnWidth';
import { cls } from '../../components/theme/classes';
import { SearchFiltersSkeleton } from '../filters/SearchFiltersSkeleton';
import { SearchGridSkeleton } from '../SearchGridSkeleton';

/** Fills what the header leaves of a page. */
export const SearchResultsSkeleton = () => (
  <View
    aria-hidden
    testID="search-results-skeleton"
    style={[cls('flx-i layer_0 ovh'), useWideColumn()]}
  >
    <SearchFiltersSkeleton />
    <View style={cls('flx-row gutter-h jcsb aic pt3 pb2')}>
      <SkeletonBlock style={cls('flx-i max-wp50 h4 mt1')} />
      <SkeletonBlock style={cls('flx-i max-wp40 h3 mt1')} />
    </View>
    {Array.from({ length: 4 }, (_, index) => (
      <SearchGridSkeleton key={index} />
    ))}
  </View>
);
