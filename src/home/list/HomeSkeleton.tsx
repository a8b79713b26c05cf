import { View } from 'react-native';
import { ProductShelfSkeleton } from '../../shelves/ProductShelfSkeleton';
import { QuickLinksSkeleton } from '../quick-links/QuickLinksSkeleton';
import { countFirstShelves, HOME_SHELF } from './HOME_SHELF';

/** One screenful of what the shelves' request brings. The window line above it has a request and a skeleton of its own. */
export const HomeSkeleton = () => (
  <View aria-hidden testID="home-skeleton">
    <QuickLinksSkeleton />
    {Array.from({ length: countFirstShelves() }, (_, index) => (
      <View key={index} style={HOME_SHELF}>
        <ProductShelfSkeleton viewAll />
      </View>
    ))}
  </View>
);
