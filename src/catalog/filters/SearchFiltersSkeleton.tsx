import { View } from 'react-native';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { cls } from '../../components/theme/classes';

export const SearchFiltersSkeleton = () => (
  <View aria-hidden style={cls('bg-WHITE ml3 mt1 flx-row ovh')}>
    {Array.from({ length: 12 }, (_, index) => (
      <TextFilterChipSkeleton key={index} />
    ))}
  </View>
);

const TextFilterChipSkeleton = () => <SkeletonBlock width={100} style={cls('mr2 h4')} />;
